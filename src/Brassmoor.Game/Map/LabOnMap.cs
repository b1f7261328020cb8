using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The world's laboratory, where its second area begins. With each research track another window is lit.</summary>
public sealed class LabOnMap : BouncyButton
{
    readonly Image building = new();

    public LabOnMap(Vector2 place) : base(new Node())
    {
        Box = Box.At(default, 430, 417, place.X, place.Y + 30);
        Graphic.Add(building);
        IsInteractable = false; // until it can be visited
    }

    /// <summary>Null when the world has none.</summary>
    public Lab? Lab { private get; set; }

    protected override void LateFrame(float seconds) =>
        building.Picture = Lab?.world.Find($"/shopUpgrader/{(Lab.IsUnlocked ? Lab.NumTracksUnlocked : 0)}.png");
}
