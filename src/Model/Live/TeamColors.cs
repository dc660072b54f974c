using System.Drawing;
using System.Globalization;
using Quendrix.Model.Account;
using Quendrix.Model.Club;

namespace Quendrix.Model.Live;

/// <summary>The colours of two sides on the field. Each wears its own as long as one can tell them apart.</summary>
public static class TeamColors
{
    /// <summary>Two colours that are nearer to each other look the same from afar, as dark blue and dark green, or two yellows.</summary>
    private const double Clear = 160;

    private static readonly Color Grass = Color.FromArgb(0x34, 0xA5, 0x54);

    public static (Color Home, Color Away) Choose(ClubData home, ClubData away)
    {
        var (homeFirst, homeSecond) = ColorsOf(home.GetActiveJerseyData(), Color.Blue);
        var (awayFirst, awaySecond) = ColorsOf(away.GetActiveJerseyData(), Color.Red);

        (Color, Color)[] choices = [(homeFirst, awayFirst), (homeSecond, awaySecond), (homeSecond, awayFirst), (homeFirst, awaySecond)];
        var index = Array.FindIndex(choices, static choice => !IsSame(choice.Item1, choice.Item2));
        return index < 0 ? (Color.Blue, Color.Red) : choices[index];
    }

    /// <summary>The hosts wear their first colour, and the guests the first that can be told from it.</summary>
    public static (Color Home, Color Away) ChooseForGuests(ClubJerseyData? home, ClubJerseyData? away)
    {
        var host = ColorsOf(home, Color.Blue).First;
        var (first, second) = ColorsOf(away, Color.Red);
        Color[] guests = [first, second, Color.White, Color.Blue];
        return (host, Array.Find(guests, guest => !IsSame(host, guest)));
    }

    /// <summary>Green shirts are hard to see on the grass, so that side wears its other colour first.</summary>
    private static (Color First, Color Second) ColorsOf(ClubJerseyData? jersey, Color otherwise)
    {
        var (first, second) = (Parse(jersey?.TeamPrimaryColor, otherwise), Parse(jersey?.TeamSecondaryColer, otherwise));
        return IsSame(first, Grass) && !IsSame(second, Grass) ? (second, first) : (first, second);
    }

    /// <summary>The more red there is, the more of it the eye tells apart, and the less blue.</summary>
    private static bool IsSame(Color one, Color other)
    {
        var redness = (one.R + other.R) / 512.0;
        return Math.Sqrt((2 + redness) * Square(one.R - other.R) + 4 * Square(one.G - other.G) + (3 - redness) * Square(one.B - other.B)) < Clear;
    }

    private static double Square(int difference) => difference * difference;

    /// <param name="text">As #rrggbb.</param>
    private static Color Parse(string? text, Color otherwise) =>
        int.TryParse(text?.TrimStart('#'), NumberStyles.HexNumber, null, out var value) ? Color.FromArgb(unchecked((int)0xFF000000) | value) : otherwise;
}
