using System.Globalization;
using System.Text.RegularExpressions;

namespace Brassmoor.Campaign;

/// <summary>What an upgrade does to the shops: "all coins x 2", "Taco Truck energy + 5 min", "all energy for ever".</summary>
public sealed partial record Gift(int ShopId, string Kind, double Amount)
{
    public const int AllShops = -1;

    /// <summary>The factor on a shop's income.</summary>
    public double IncomeFactor(int shopId) =>
        Kind == "energy" || (ShopId != AllShops && ShopId != shopId) ? 1 : Kind == "speedcoins" ? Amount * Amount : Amount;

    public string AmountText => Amount.ToString(CultureInfo.InvariantCulture);

    public static Gift Read(string text, Area area, string place)
    {
        var match = Form().Match(text);
        if (!match.Success)
            throw new Fault(place, $"'{text}' is no gift.", "Write it like 'all coins x 2', 'Taco Truck energy + 5 min' or 'all energy for ever'.");
        var who = match.Groups["who"].Value;
        var kind = match.Groups["kind"].Value;
        var amount = match.Groups["amount"].Value;
        return new Gift(
            who == "all" ? AllShops : area.Shop(who, place).Id,
            kind == "speed and coins" ? "speedcoins" : kind,
            amount == "" ? -1 : kind == "energy" ? Span.Seconds(amount, place) : double.Parse(amount, CultureInfo.InvariantCulture));
    }

    [GeneratedRegex(@"^(?<who>.+?) (?<kind>speed and coins|speed|coins|energy) (for ever|x (?<amount>[\d.]+)|\+ (?<amount>.+))$")]
    private static partial Regex Form();
}
