using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A shop on the street of the stage. There are six, and each shows another shop in another stage.</summary>
public sealed partial class ShopScript : Node
{
    public ShopScript()
    {
        Box = Box.Centre(660, 440);
        Children = [ButtonRun, ButtonLevelUp];
        ButtonRun.OnClick = () => ShopState.Tap();
        ButtonLevelUp.OnClick = () => ShopState.BuyLevel();
    }

    /// <summary>The shop that it shows.</summary>
    public ShopState ShopState { get; private set; } = null!;

    /// <summary>The building.</summary>
    public BouncyButton ButtonRun { get; } = new(new ButtonFace(Ramp.Wood)) { Box = Box.Centre(400, 400, -120) };

    public BouncyButton ButtonLevelUp { get; } = new(new ButtonFace(Ramp.Leaf)) { Box = Box.Centre(200, 200, 220) };

    /// <summary>Shows another shop.</summary>
    public void SetUp(ShopState shop) => ShopState = shop;
}
