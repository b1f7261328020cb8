using System.Globalization;
using System.Numerics;
using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>
/// Passes over the values of a reward, in the order of its text form. A kind names them once; the same lines then read
/// its text, write it into a save and read it back.
/// </summary>
public abstract class RewardValues
{
    /// <summary>A number: what was read, or the given value when writing.</summary>
    public abstract T Number<T>(string key, T value) where T : struct, INumber<T>;

    /// <summary>A number between two others, which count too.</summary>
    public T Number<T>(string key, T value, T min, T max) where T : struct, INumber<T>
    {
        var number = Number(key, value);
        if (number < min || number > max)
            Refuse($"No \"{key}\" {number}");
        return number;
    }

    public abstract bool Flag(string key, bool value);

    /// <summary>A value of an enumeration, by its number.</summary>
    public T Choice<T>(string key, T value) where T : struct, Enum
    {
        var choice = (T)Enum.ToObject(typeof(T), Number(key, Convert.ToInt32(value, CultureInfo.InvariantCulture)));
        if (!Enum.IsDefined(choice))
            Refuse($"No {typeof(T).Name} {choice}");
        return choice;
    }

    /// <summary>The id of the world that the reward belongs to. A text may leave it out.</summary>
    public virtual int World(int worldId) => Number("w", worldId);

    /// <summary>A number that only saves know.</summary>
    public virtual int Hidden(string key, int value) => Number(key, value);

    /// <summary>What was read makes no sense.</summary>
    protected virtual void Refuse(string why) => throw new FormatException(why);
}

/// <summary>Reads the parts of a text such as "sb:201:3".</summary>
public sealed class RewardText(string[] parts, int defaultWorldId) : RewardValues
{
    /// <summary>Texts from the server know no world; what they bring belongs to the first one.</summary>
    const int NoWorld = -1, FirstWorld = 1;

    int next = 1;
    bool isBroken;

    /// <summary>Every part was there, made sense and was used.</summary>
    public bool IsSound => !isBroken && next == parts.Length;

    public override T Number<T>(string key, T value) => Next(T.TryParse(Part, CultureInfo.InvariantCulture, out var number), number);

    public override bool Flag(string key, bool value) => Next(bool.TryParse(Part, out var flag), flag);

    public override int World(int worldId) =>
        next < parts.Length ? Number("w", worldId) : defaultWorldId == NoWorld ? FirstWorld : defaultWorldId;

    public override int Hidden(string key, int value) => value;

    protected override void Refuse(string why) => isBroken = true;

    string? Part => next < parts.Length ? parts[next] : null;

    T Next<T>(bool isUnderstood, T value)
    {
        isBroken |= !isUnderstood;
        next++;
        return value;
    }
}

/// <summary>Writes the values into a save.</summary>
public sealed class RewardWriter(JsonObject dictionary) : RewardValues
{
    public override T Number<T>(string key, T value)
    {
        // Fractions are kept as text: a JSON number may come back from elsewhere as a rounded double.
        dictionary[key] = value is decimal exact ? exact.ToString(CultureInfo.InvariantCulture) : long.CreateChecked(value);
        return value;
    }

    public override bool Flag(string key, bool value)
    {
        dictionary[key] = value;
        return value;
    }
}

/// <summary>Reads the values from a save. Numbers may stand there in any form; what is missing or no number is an error.</summary>
public sealed class RewardReader(JsonObject dictionary) : RewardValues
{
    public override T Number<T>(string key, T value) => T.Parse(Text(key), NumberStyles.Float, CultureInfo.InvariantCulture);

    public override bool Flag(string key, bool value) => bool.Parse(Text(key));

    string Text(string key) => dictionary[key]?.ToString() ?? throw new FormatException($"A reward without \"{key}\"");
}
