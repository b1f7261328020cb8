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

    /// <summary>Where the contents lie: 0 shows the lower end of the map, less than that what is above.</summary>
    float ScrollPosition { get => mapContent.Position.Y; set => mapContent.Position.Y = value; }

    /// <summary>Scrolls to a stage.</summary>
    public void ScrollMapPosition(LevelState stage, bool animate) => ScrollMapPosition(PositionOf(stage), animate);

    /// <summary>Scrolls to something that stands in the world.</summary>
    public void ScrollMapPositionTo(Node thing) => ScrollMapPosition(PositionOf(thing.Position.Y), animate: true);

    void ScrollMapPosition(float position, bool animate)
    {
        if (animate)
            PlayAlone(new Sequence().Append(ScrollTo(position)));
        else
        {
            sequenceMapAnimations.KillIfNecessary(autoComplete: false);
            scrollRect.Stop();
            ScrollPosition = position;
        }
    }

    /// <summary>Plays something in place of what the map was playing. Nothing can be tapped meanwhile.</summary>
    void PlayAlone(Sequence show)
    {
        sequenceMapAnimations.KillIfNecessary(autoComplete: false);
        scrollRect.Stop();
        var block = this.Town.GUI.BlockAllTouches(nameof(WorldMapScript));
        sequenceMapAnimations = Motion.Play(show).OnKill(block.HandOver);
    }

    /// <summary>Whoever taps while the map moves by itself wants it to go faster.</summary>
    public void BlockAllTouchesMaskTouched()
    {
        if (IsAnimating)
            sequenceMapAnimations!.Speed = Math.Min(1.8f, sequenceMapAnimations.Speed * 1.2f);
    }

    Tween ScrollTo(float position) => mapContent.MoveYTo(position, AnimationTimeMapAutoscroll(position), Ease.InOutQuad);

    /// <summary>A second for each thousand units, but neither hasty nor endless.</summary>
    float AnimationTimeMapAutoscroll(float position) => Math.Clamp(Math.Abs(ScrollPosition - position) / 1000, Beat.One, 4 * Beat.One);

    /// <summary>The position that puts a stage at eye level, as far as the map reaches.</summary>
    float PositionOf(LevelState stage) => PositionOf(WorldScript!.PlaceOf(stage).Y);

    float PositionOf(float y) => Math.Clamp((scrollRect.Height * EyeLevel) - y, Math.Min(0, scrollRect.Height - mapContent.Height), 0);
}
