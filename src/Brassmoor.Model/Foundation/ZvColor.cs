using System.Globalization;
using System.Numerics;

namespace Brassmoor.Model;

/// <summary>The palette: one value for one meaning everywhere. Colours are red, green, blue and alpha from 0 to 1.</summary>
public static class ZvColor
{
    public static readonly Vector4 colorPellux = Hex(0x1EB3FD);

    public const float dim = 0.59f;

    public static readonly Vector4 colorHighlight = Hex(0x1EEB00);
    public static readonly Vector4 colorTimeLimitRed = Hex(0xFF4040);
    public static readonly Vector4 colorCoins = Hex(0xF2A923);
    public static readonly Vector4 colorSpeed = Hex(0xFF5040);
    public static readonly Vector4 colorEnergy = Hex(0xEEF739);
    public static readonly Vector4 colorTimeWarp = Hex(0xD14CFA);
    public static readonly Vector4 colorExtraTime = Hex(0x2066FF);
    public static readonly Vector4 colorGems = Hex(0x76E9FE);
    public static readonly Vector4 colorAchievement = Hex(0xFBEC35);
    public static readonly Vector4 colorScience = Hex(0xF77FFF);

    public static readonly Vector4 colorQualityRare = Hex(0x40A0FD);
    public static readonly Vector4 colorQualityLegendary = Hex(0xFF8000);
    public static readonly Vector4 colorQualityArtifact = Hex(0xE6CC80);

    /// <summary>Of live events that name no second colour.</summary>
    public static readonly Vector4 colorEventSecondary = Hex(0x008BE7);

    /// <summary>A colour such as "#F80", "#FF8800" or "#FF8800CC"; null when the text is none.</summary>
    public static Vector4? FromHtml(string text)
    {
        if (text is not ['#', .. var digits] || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out _))
            return null;
        if (digits.Length is 3 or 4)
            digits = string.Concat(digits.Select(digit => $"{digit}{digit}"));
        return digits.Length is not (6 or 8) ? null : new Vector4(Part(0), Part(2), Part(4), digits.Length == 8 ? Part(6) : 1);

        float Part(int at) => Convert.ToByte(digits.Substring(at, 2), 16) / 255f;
    }

    static Vector4 Hex(int rgb) => new Vector4((rgb >> 16) & 255, (rgb >> 8) & 255, rgb & 255, 255) / 255;
}
