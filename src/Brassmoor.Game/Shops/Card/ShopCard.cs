using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The card at a shop's feet: its name, its run, its robots, and how far it is to the next multiplier.</summary>
sealed class ShopCard : Node
{
    public readonly Label textBuildingName = new(Type.Name) { LetterSize = 48, Align = Align.Left, Wraps = false, Box = Box.UpperLeft(28, 8, 388, 56) };
    public readonly Image imageRunCoinsCoin = new() { Box = Box.UpperLeft(12, 54, 88, 88), KeepsAspect = true };
    public readonly ShopBar progressBarCoins = new(Ramp.Gold, hidden: 46) { Box = Box.UpperLeft(54, 68, 362, 58) };
    public readonly TextTweenDouble textRunCoins = new(Type.Label) { LetterSize = 46 };
    public readonly Label textRunTimeRemaining = new(Type.Label) { LetterSize = 34, Align = Align.Right, Wraps = false, HasEvenDigits = true, Box = Box.UpperLeft(286, 70, 114, 54) };
    public readonly Node canvasGroupEnergy;
    public readonly ShopBar progressBarEnergy = new(Ramp.Lemon, hidden: 34) { Box = Box.UpperLeft(54, 138, 362, 36) };
    public readonly Label textTotalRunTimeRemaining = new(Type.Label) { LetterSize = 32, Wraps = false, HasEvenDigits = true, Box = Box.UpperLeft(96, 138, 312, 36) };
    public readonly DoublePipsBar doublePipsBar = new() { Box = Box.UpperLeft(30, 184, 386, 30) };

    static readonly Box coinsBesideTime = Box.UpperLeft(100, 68, 186, 58), coinsAlone = Box.UpperLeft(100, 68, 304, 58);

    public ShopCard()
    {
        Box = Box.Centre(652, 228, 0, -324);
        Children =
        [
            new Tile(radius: 42),
            textBuildingName,
            progressBarCoins, imageRunCoinsCoin, textRunCoins, textRunTimeRemaining,
            canvasGroupEnergy = new()
            {
                Children = [progressBarEnergy, new Image(SpriteManager.energy) { Box = Box.UpperLeft(24, 122, 66, 66) }, textTotalRunTimeRemaining],
            },
            doublePipsBar,
        ];
        textRunCoins.Box = coinsBesideTime;
    }

    /// <summary>The coins take all of the bar while no run time stands beside them.</summary>
    public void ShowRunTime(bool isShown)
    {
        textRunTimeRemaining.IsActive = isShown;
        textRunCoins.Box = isShown ? coinsBesideTime : coinsAlone;
    }
}
