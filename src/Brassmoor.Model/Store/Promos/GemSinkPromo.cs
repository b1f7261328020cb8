using System.Globalization;

namespace Brassmoor.Model;

/// <summary>A bundle that is sold for fewer gems than it is worth.</summary>
public sealed class GemSinkPromo(GameState game, PromoDefinition definition) : Promo(game, definition)
{
    public override PromoContents Contents { get; } = new(game, definition.contents, isStarterPack: false);

    public override bool IsValid => base.IsValid && definition.multiplier != null && Cost > 0;

    public override int Cost => (int)(Contents.TotalGemValue / Multiplier);

    public override string CostString => Text(Cost);

    public override string CrossedOutCostString => Text((int)(Cost * Multiplier));

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
