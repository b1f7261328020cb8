using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A name that finds itself letter by letter when it takes the place of another one.</summary>
sealed class GuessedName(Ramp ramp, float size, float narrowest) : Plate(ramp, size, narrowest)
{
    const float MoveTime = 0.4f * Beat.One;

    readonly Random chance = new(1);
    LocText name;
    string letters = "";
    float guessedFor = MoveTime;

    /// <summary>Shows it at once.</summary>
    public void Show(LocText name) => (this.name, Text, guessedFor) = (name, name, MoveTime);

    /// <summary>Begins with any of its letters in each place, and finds the right ones from the front.</summary>
    public void Guess(LocText name)
    {
        Show(name);
        (letters, guessedFor) = (name.ToString(), 0);
        ShowGuess();
    }

    protected override void LateFrame(float seconds)
    {
        if (guessedFor >= MoveTime)
            return;
        guessedFor += seconds;
        if (guessedFor < MoveTime)
            ShowGuess();
        else
            Text = name;
    }

    void ShowGuess()
    {
        var (numFound, any) = ((int)(letters.Length * guessedFor / MoveTime), letters.Replace(" ", ""));
        label.Plain = string.Concat(letters.Select((letter, i) => i < numFound || letter == ' ' ? letter : any[chance.Next(any.Length)]));
    }
}
