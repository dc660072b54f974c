/*
 * Shows the face that UIRefMoral picks for a morale value, and explains it with the word for the
 * same band.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Hints;

namespace Quendrix.Game.Players.Widgets;

/// <summary>How a player feels.</summary>
public sealed class MoraleFace : Image, IExplained
{
    public MoraleFace(float size = 40) => Size = new(size);

    /// <summary>From 0 to 100.</summary>
    public int Morale
    {
        get;
        set
        {
            // Kept because Explain looks the word up only when asked.
            field = value;
            SpriteName = UIRefMoral.GetSprite(value);
        }
    }

    public Element Explain() => HintBubble.Text(Localize(UIRefMoral.GetText(Morale)));
}
