using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A scene that only tells. Its lines stand one below the other as in a play, and each waits for the one before it.</summary>
abstract class StoryScene : Tutorial
{
    /// <summary>Whoever leaves in the middle is told it from the first line again, so lines may come and go.</summary>
    protected abstract Action[] Lines { get; }

    public override void TakeAction()
    {
        if (Lines.ElementAtOrDefault(Task.blockStep) is { } line)
            line();
        else
            Finish();
    }

    protected virtual void Finish() => End();

    /// <summary>The left one speaks, the other one listens.</summary>
    protected Action Left(string who, LocText text) => () => NarrateLeft(who, text.ToString());

    /// <summary>The right one speaks, the other one listens.</summary>
    protected Action Right(string who, LocText text) => () => NarrateRight(who, text.ToString());

    /// <summary>Both are there, and speak if there is a text for them.</summary>
    protected Action Both(string left, LocText? textLeft, string right, LocText? textRight) =>
        () => NarrateBoth(left, right, textLeft?.ToString(), textRight?.ToString());

    /// <summary>Something happens between the lines.</summary>
    protected Action Do(Action what, double seconds = 0) => () =>
    {
        what();
        NextBlock(seconds);
    };

    /// <summary>Everybody steps aside, and there is something to see.</summary>
    protected Action Watch(Action what) => Do(() =>
    {
        Town.Tutorials.DisableNarrationMode();
        Town.Tutorials.Undim();
        what();
    });

    /// <summary>The screen grows dark for the next line.</summary>
    protected Action Then(Action line) => () =>
    {
        Town.Tutorials.Dim();
        line();
    };
}
