using Quendrix.Engine.Layout;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Ui.Style;

/// <summary>A club's last results, the newest at the right: W, L, D, and – for none.</summary>
public sealed class FormBadges() : Row(spacing: 8)
{
    private const string Letters = "WDL–";
    private const int Shown = 5;

    /// <summary>The latest of them, the newest last.</summary>
    public IReadOnlyList<MatchResult> Matches
    {
        set => Results = string.Concat(value.TakeLast(Shown).Select(LetterOf)).PadLeft(Shown, '–');
    }

    /// <summary>One letter a match.</summary>
    public string Results
    {
        set
        {
            DestroyChildren();
            foreach (var letter in value)
                Add(new Badge { Text = letter.ToString(), Color = ColorPalette.form[Math.Max(0, Letters.IndexOf(letter))] });
        }
    }

    private static char LetterOf(MatchResult result) => result switch
    {
        MatchResult.Lose => 'L',
        MatchResult.Draw => 'D',
        _ => 'W',
    };
}
