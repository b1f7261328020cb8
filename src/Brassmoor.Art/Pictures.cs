using System.Collections.Frozen;
using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>Every picture of the game by its name: a world and a path in its bundle ("world1/shops/3_icon"), or a field of the catalogue.</summary>
public static class Pictures
{
    static readonly FrozenDictionary<string, Picture> all = new[]
    {
        SpriteManager.All,
        ShopPictures.All(),
        LandPictures.All(),
        CastPictures.All(),
        Coins.Pictures(),
        StageDots.All("world1"),
        Laboratory.All("world1", Ramp.Teal, Laboratory.Professor),
        Laboratory.All("world2", Ramp.Grape, Laboratory.ProfessorBot),
        PrologueMap.All(),
        World1Map.All(),
        World2Map.All(),
        ChapterViews.All(),
        EventCountries.Pictures(),
    }.SelectMany(group => group).ToFrozenDictionary(picture => picture.Name);

    public static IReadOnlyList<Picture> All => all.Values;

    internal const string LargeEnding = "_large";

    /// <summary>Other faces of the same person.</summary>
    internal const string BlinkingEnding = "_blinking", SpeakingEnding = "_speaking", BeatenEnding = "_beaten", ProudEnding = "_proud";

    /// <summary>The same icon with finer outlines, for places wider than about 250 units. Other pictures are their own large form.</summary>
    public static Picture Large(Picture picture) => all.GetValueOrDefault(picture.Name + LargeEnding, picture);

    /// <summary>A portrait with its eyes shut. Who has none does not blink.</summary>
    public static Picture Blinking(Picture portrait) => all.GetValueOrDefault(portrait.Name + BlinkingEnding, portrait);

    /// <summary>A portrait in the middle of a word.</summary>
    public static Picture Speaking(Picture portrait) => all.GetValueOrDefault(portrait.Name + SpeakingEnding, portrait);

    /// <summary>What a world's bundle holds under a path such as "/shops/3_icon.png"; null when it holds nothing there.</summary>
    public static Picture? Find(string world, string path) => all.GetValueOrDefault(world + Path.ChangeExtension(path, null));
}
