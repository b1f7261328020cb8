using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Throws what flies and bursts: coins, gems, stars, fireworks. Everything it throws takes itself back.</summary>
public sealed partial class Emitter(GameScript town)
{
    float xFlipper;

    Rand Rand => town.Rand;

    /// <summary>1 and -1 in turn, so that what hops out of one place falls to both sides.</summary>
    public float GetXMultiplier() => xFlipper = xFlipper == 0 ? Rand.Sign : -xFlipper;

    /// <summary>A coin to the counter of the stage.</summary>
    /// <param name="start">On the screen, as all points here.</param>
    public void GoldFlyout(Vector2 start, float seconds, SoundEffect soundEffect = SoundEffect.None, Node? parent = null) =>
        GoldFlyout(start, town.CoinsHUD.Image.WorldPoint(new(0.5f)), seconds, soundEffect, parent, isTutorial: false);

    public void GoldFlyout(Vector2 start, Vector2 end, float seconds, SoundEffect soundEffect, Node? parent, bool isTutorial) =>
        town.Pools.GoldFlyout.Get(parent ?? town).Init(start, end, seconds, soundEffect, isTutorial);

    /// <summary>A gem to the gems counter. Use GameScript.CreateGemFlyouts: it counts them.</summary>
    internal void GemFlyout(Vector2 start, float seconds, int incrementValue, SoundEffect soundEffect) =>
        town.Pools.GemFlyout.Get(town).Init(start, town.GemsHUD.Image.WorldPoint(new(0.5f)), seconds, incrementValue, soundEffect);

    /// <summary>One coin that hops out of something.</summary>
    public void GoldCoin(Node parent, Node position)
    {
        town.Audio.PlaySoundEffect(SoundEffect.GoldBling);
        town.Pools.GoldCoin.Get(parent).Init(position.WorldPoint(new(0.5f)), GetXMultiplier());
    }

    /// <summary>The coins of a run rise before the building that has earned them.</summary>
    public void RunCoinsFlyout(Node building, double goldValue, float side = 0, bool isSlowMotion = false) =>
        town.Pools.RunCoinsFlyout.Get(building).Init(goldValue, side, isSlowMotion);

    public void RunScienceFlyout(Node parent, Node science, double scienceValue, bool isSlowMotion = false) =>
        town.Pools.RunScienceFlyout.Get(parent).Init(science, scienceValue, isSlowMotion);
}
