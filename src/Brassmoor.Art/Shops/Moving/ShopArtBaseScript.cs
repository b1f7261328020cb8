using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Art;

/// <summary>Why a shop glows.</summary>
public enum ShopGlowType { None, BoostUse, Inactive }

/// <summary>
/// How a shop looks and moves: the building that the player taps. Arts are pooled: taken for a shop, shown, returned. Those of
/// the game's own shops derive from <see cref="MovingShopArt"/>.
/// </summary>
public abstract partial class ShopArtBaseScript : Node
{
    internal Func<float> PercentIntoBeat = static () => 0;

    const float LockedLightness = 0.25f;

    /// <summary>The lightness of a locked shop that has a silhouette: dark, but one sees what it will be.</summary>
    protected const float SilhouetteLightness = 0.42f;

    /// <summary>Runs shorter than this are too many to jump for.</summary>
    protected const float ShortestJoy = 0.9f;

    /// <summary>What plays at the moment; the first is the main animation. An art with more of them makes a longer array.</summary>
    protected Tween?[] sequences = new Tween?[1];

    bool isRunComplete;
    float? shopTierPercentProgress;

    protected ShopArtBaseScript()
    {
        // It is squeezed against the ground on which it stands.
        Box = Box.Fill with { Pivot = new(0.5f, 0.21f) };
        bouncyButtonTarget = this;
    }

    /// <summary>What shakes when a run is paid.</summary>
    public Node bouncyButtonTarget { get; protected init; }

    public World world { get; private set; } = null!;
    public int shopId { get; private set; }

    /// <summary>The shop that is played; null where the art is only shown.</summary>
    public ShopState? shopState { get; private set; }

    /// <summary>A finger lies on it.</summary>
    public bool isTapped { get; private set; }

    /// <summary>The stage holds its arts: no new animation begins.</summary>
    public bool isPaused { get; private set; }

    /// <summary>How much of the shop's research is done.</summary>
    public float ShopTierPercentProgress => shopTierPercentProgress ??= world.shopManager.GetConfig(shopId).ShopTierPercentProgress;

    /// <summary>A completed run waits to be shown. A shop that runs too fast for single runs always has one.</summary>
    public virtual bool HasRunToProcess
    {
        get => isRunComplete || shopState is { ShouldTickInfinitely: true, IsShopRunning: true };
        set => isRunComplete = value;
    }

    /// <summary>The main animation.</summary>
    protected Tween? sequence { get => sequences[0]; set => sequences[0] = value; }

    /// <summary>The shop is played, nothing holds it, and its last animation has ended.</summary>
    protected bool CanBeginAnimation => shopState != null && !isPaused && !sequence.IsAlive();

    internal void Init(World world, int shopId, ShopState? shopState) => (this.world, this.shopId, this.shopState) = (world, shopId, shopState);

    /// <summary>Taken for a shop: it stands there open, at rest, as if nobody had touched it.</summary>
    public virtual void GetFromPool()
    {
        shopTierPercentProgress = null;
        isPaused = isRunComplete = false;
        (Scale, Position) = (Vector2.One, Vector2.Zero);
        SetGlowing(ShopGlowType.None, animate: false);
        HandleTap(isTapped: false, animate: false);
        HandleUpdateLevel(1, animate: false);
    }

    /// <summary>No longer needed here: everything that plays ends in its end state.</summary>
    public virtual void ReturnToPool()
    {
        foreach (var playing in sequences)
            playing.KillIfNecessary(autoComplete: true);
        squeeze.KillIfNecessary(autoComplete: true);
        SetGlowing(ShopGlowType.None, animate: false);
    }

    /// <summary>Sets the grey level of every picture: 1 is as drawn.</summary>
    public abstract void SetLightness(float value);

    /// <summary>Runs were completed.</summary>
    public virtual void HandleRuns(long runs) => HasRunToProcess = true;

    /// <summary>The shop has another level. Below 1 it is not open yet, and dark.</summary>
    public virtual void HandleUpdateLevel(int newLevel, bool animate) => SetLightness(newLevel < 1 ? LockedLightness : 1);

    /// <summary>Stops or resumes what plays. A shop at rest, and one that shows a completed run, play on to their end.</summary>
    public void HandlePause(bool isPaused)
    {
        this.isPaused = isPaused;
        foreach (var playing in sequences)
            if (playing.IsAlive())
                playing!.Paused = isPaused && !HasRunToProcess && shopState is not { IsShopRunning: false };
    }
}
