using System.Text.Json.Nodes;

namespace Brassmoor.Backend;

/// <summary>
/// An offer that holds several sizes of one thing, as many of each. With two things in it there would always be one that the player lacks,
/// and no other offer would ever come.
/// </summary>
/// <param name="Gems">What each size is worth.</param>
/// <param name="Names">For each of the three prices, from the lowest.</param>
sealed record Mix(string Key, int[] Gems, string[] Names)
{
    /// <summary>At the lowest price, and for gems, there are only the smaller sizes.</summary>
    const int FewSizes = 2;

    public static readonly Mix[] All =
    [
        new("cb", [60, 120, 240], ["Sofa Treasure", "Mattress Money", "Plump Piggy Bank"]),
        new("sb", [75, 150, 300], ["Late for the Bus", "Smoking Shoes", "Yesterday, Please"]),
        new("eb", [30, 60, 120], ["Robot Lunchbox", "One More Plate?", "Grandma Cooked"]),
        new("tw", [150, 300, 600], ["Paid Nap", "Friday on Monday", "Early Retirement"]),
    ];

    /// <summary>As much as fits into an offer of this worth, and gems for the rest; null when nothing fits.</summary>
    /// <param name="price">Which of the three, from 0.</param>
    public JsonObject? Fill(int gems, int price)
    {
        var sizes = price == 0 ? FewSizes : Gems.Length;
        var worth = Gems.Take(sizes).Sum();
        return gems < worth ? null : Contents(sizes, gems / worth, gems % worth);
    }

    /// <summary>So many of each of the smaller sizes.</summary>
    public JsonObject Few(int count) => Contents(FewSizes, count, 0);

    JsonObject Contents(int sizes, int count, int gems) =>
        new(Enumerable.Range(1, sizes).Select(size => KeyValuePair.Create<string, JsonNode?>($"{Key}{size}", count)).Append(new("gems", gems)));
}
