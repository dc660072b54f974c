using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Style;

/// <summary>A club's last results, the newest at the right: W, L, D, and – for none.</summary>
public sealed class FormBadges() : Row(spacing: 8)
{
    private const string Letters = "WDL–";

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
}
