using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Hints;
using Quendrix.Model.Fixtures;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>A club's last results, the newest at the right: W, L, T, and – for none.</summary>
public sealed class FormBadges : Row, IExplained
{
    private const string Letters = "WTL–";
    private const char None = '–';
    private const int Shown = 5;

    public FormBadges() : base(spacing: 8) => CatchesPointer = true;

    /// <summary>The latest of them, the newest last.</summary>
    public IReadOnlyList<MatchResult> Matches
    {
        set => Results = string.Concat(value.TakeLast(Shown).Select(LetterOf)).PadLeft(Shown, None);
    }

    /// <summary>One letter a match.</summary>
    public string Results
    {
        set
        {
            DestroyChildren();
            foreach (var letter in value) Add(new Badge { Text = letter.ToString(), Color = ColorOf(letter) });
        }
    }

    public Element Explain() => HintBubble.Text(Localize("hint_form"));

    /// <summary>Matches that are still to come are hardly seen beside those that were played.</summary>
    private static SKColor ColorOf(char letter)
    {
        var color = ColorPalette.form[Math.Max(0, Letters.IndexOf(letter))];
        return letter == None ? color.WithAlpha(90) : color;
    }

    private static char LetterOf(MatchResult result) => result switch
    {
        MatchResult.Lose => 'L',
        MatchResult.Draw => 'T',
        _ => 'W',
    };
}
