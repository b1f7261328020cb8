using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The places for boosts beside a shop's roof. Over each boost a shadow grows like the hand of a clock, until it is over.</summary>
sealed class BoostSlots : Node
{
    const float Side = 124;

    /// <summary>The hand moves on in so many steps. Nobody sees finer ones, and each has to be drawn.</summary>
    const int Steps = 256;

    static readonly Vector4 shadow = Ink.Plum.Fade(0.6f);

    readonly Slot[] slots;

    public BoostSlots(Action toggleInfo) => Children = slots = [.. Enumerable.Range(0, BoostManager.maxBoostSlots).Select(i => new Slot(toggleInfo)
    {
        Box = Box.UpperLeft(i * (Side + 8), 0, Side, Side),
    })];

    public bool IsInteractable
    {
        set
        {
            foreach (var slot in slots)
                slot.IsInteractable = value;
        }
    }

    /// <summary>Where a boost lies when it is there.</summary>
    public Node Place(int index) => slots[index].Boost;

    /// <summary>Takes over which boosts run.</summary>
    public void Show(List<BoostInstance> boosts)
    {
        for (var i = 0; i < slots.Length; i++)
            slots[i].Show(i < boosts.Count ? boosts[i] : null);
    }

    sealed class Slot : BouncyButton
    {
        readonly Image imageDim = new(SpriteManager.circleWhite) { Tint = shadow, FillFrom = FillFrom.Clock, Box = Box.Centre(74, 74) };

        public Slot(Action toggleInfo) : base(new Node(), toggleInfo)
        {
            Graphic.Add(Boost);
            Graphic.Add(imageDim);
        }

        public Boost Boost { get; } = new() { Box = Box.Centre(200, 118) };

        public void Show(BoostInstance? running)
        {
            if (IsActive != (running != null))
                IsActive = running != null;
            if (running == null)
                return;
            if (Boost.BoostType != running.boostType)
                Boost.SetTo(running.boostType);
            imageDim.Fill = MathF.Round(running.PercentElapsed * Steps) / Steps;
        }
    }
}
