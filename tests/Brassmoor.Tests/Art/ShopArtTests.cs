using System.Numerics;

namespace Brassmoor.Tests.Art;

public class ShopArtTests
{
    [Fact]
    public void A_building_that_is_pressed_while_it_jumps_returns_to_the_ground()
    {
        var art = new ShopArtScript();
        using var stage = new TestScreen(art);

        art.Hop();
        stage.Play(0.2f);
        Assert.True(art.Position.Y > 20);
        art.HandleTap(isTapped: true, animate: true);
        stage.Play(0.1f);
        art.HandleTap(isTapped: false, animate: true);
        stage.Play(1);

        Assert.Equal(Vector2.Zero, art.Position);
        Assert.Equal(Vector2.One, art.Scale);
    }
}
