using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>The box that holds most of the game. With a title it has a white head with a coloured line.</summary>
public class Card : Box
{
    private const float HeadHeight = 68;
    private const float FootHeight = 96;
    private const float LineHeight = 6;
    private const float Margin = 28;

    private readonly Label title = new() { Style = Lettering.Heading, SmallestSize = Lettering.Smallest, Grow = 1 };
    private readonly Label note = new() { Style = Lettering.Note with { Weight = FontWeight.Medium } };
    private readonly Panel line = new() { Place = Place.Bottom(LineHeight), Fill = Surface.Green };
    private readonly Panel head;

    public Card() : this(new Panel { Fill = Surface.Head, Height = HeadHeight, Active = false })
    {
    }

    private Card(Panel head) : base(head, FootHeight, Margin)
    {
        this.head = head;
        Radius = 24;
        Shadow = Surface.CardShadow;
        head.Add(new Row(20, new Insets(Margin, 0)) { Place = Place.Inside(new Insets(0, 0, 0, LineHeight)), Children = [title, note] });
        head.Add(line);
    }

    /// <summary>A card with a title has a head.</summary>
    public string Title
    {
        get => title.Text;
        set
        {
            title.Text = value;
            head.Active = value.Length > 0;
        }
    }

    /// <summary>On the right of the head.</summary>
    public string Note
    {
        get => note.Text;
        set => note.Text = value;
    }

    /// <summary>The line below the head; competitions have colours of their own.</summary>
    public SKColor Accent
    {
        get => line.Fill.From;
        set => line.Fill = value;
    }
}
