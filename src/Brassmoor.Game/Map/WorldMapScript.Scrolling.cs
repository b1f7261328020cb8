using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class WorldMapScript
{
    /// <summary>The height, as a share of the view, at which the stage lies that is looked at.</summary>
    const float EyeLevel = 0.45f;

    Sequence? sequenceMapAnimations;

    /// <summary>The map scrolls by itself or shows a stage that has opened.</summary>
    public bool IsAnimating => sequenceMapAnimations.IsAlive();

    /// <summary>Shows that the next stage opens.</summary>
    public void AnimateStageUnlocks() => this.Town.Game.Outside.worldInFocus?.StageToUnlock?.HandleStageUnlock();

    /// <summary>Where the contents lie: 0 shows the lower end of the map, less than that what is above.</summary>
    float ScrollPosition { get => mapContent.Position.Y; set => mapContent.Position.Y = value; }

    /// <summary>Scrolls to a stage.</summary>
    public void ScrollMapPosition(LevelState stage, bool animate) => ScrollMapPosition(PositionOf(stage), animate);

    void ScrollMapPosition(float position, bool animate)
    {
        sequenceMapAnimations.KillIfNecessary(autoComplete: false);
        scrollRect.Stop();
        if (animate) sequenceMapAnimations = Motion.Play(new Sequence().Append(ScrollTo(position)));
        else ScrollPosition = position;
    }

    Tween ScrollTo(float position) => mapContent.MoveYTo(position, AnimationTimeMapAutoscroll(position), Ease.InOutQuad);

    /// <summary>A second for each thousand units, but neither hasty nor endless.</summary>
    float AnimationTimeMapAutoscroll(float position) => Math.Clamp(Math.Abs(ScrollPosition - position) / 1000, Beat.One, 4 * Beat.One);

    /// <summary>The position that puts a stage at eye level, as far as the map reaches.</summary>
    float PositionOf(LevelState stage) => PositionOf(WorldScript!.PlaceOf(stage).Y);

    float PositionOf(float y) => Math.Clamp((scrollRect.Height * EyeLevel) - y, Math.Min(0, scrollRect.Height - mapContent.Height), 0);
}
