using Brassmoor.Model;

namespace Brassmoor.Tests.Connection;

/// <summary>For games whose server answers on threads of its own, or over a socket.</summary>
static class PatientGame
{
    /// <summary>Lets time pass, and then stand still until all answers are here: on a slow machine the same happens as on a fast one.</summary>
    public static void StepWithAnswers(this GameState game, double seconds)
    {
        game.Step(seconds);
        game.Server.Line.Finish(TimeSpan.FromMinutes(5));
    }

    /// <summary>The same until something is so. The game has ten minutes of its own time for it.</summary>
    public static void PlayUntil(this GameState game, Func<bool> isSo, double step = 0.1)
    {
        for (var passed = 0.0; passed < 600 && !isSo(); passed += step)
            game.StepWithAnswers(step);
        Assert.True(isSo());
    }
}
