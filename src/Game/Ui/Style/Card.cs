using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>The box that holds most of the game: a white head with a coloured line, the contents, and a grey foot for actions.</summary>
public class Card : Panel
{
    public const float HeadHeight = 74;
    public const float FootHeight = 96;

    private const float LineHeight = 6;
    private const float Margin = 28;

    private readonly Label title = new() { Style = Lettering.Heading, Grow = 1 };
    private readonly Label note = new() { Style = Lettering.Note };
    private readonly Panel line = new() { Place = Place.Bottom(LineHeight) };
    private readonly Panel head;
    private readonly Element body = new Column { Grow = 1 };
    private readonly Panel foot;

    public Card()
    {
        Fill = Surface.Card;
        Radius = 24;
        Shadow = Surface.CardShadow;
        ClipsChildren = true;
        Flow = new ColumnFlow();
        Add(head = new Panel
        {
            Fill = Surface.Head, Height = HeadHeight, Active = false,
            Children =
            [
                new Row(20, new Insets(Margin, 0)) { Place = Place.Inside(new Insets(0, 0, 0, LineHeight)), Children = [title, note] }, line,
            ],
        });
        Add(body);
        Add(foot = new Panel
        {
            Fill = Surface.Foot, Height = FootHeight, Active = false, Flow = new RowFlow { Spacing = 20, Padding = new Insets(Margin, 0) },
        });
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

    /// <summary>Below each other, as wide as the card.</summary>
    public IReadOnlyList<Node> Body
    {
        get => body.Children;
        init => AddAll(body, value);
    }

    /// <summary>Side by side. A card that has them has a foot.</summary>
    public IReadOnlyList<Node> Foot
    {
        get => foot.Children;
        init
        {
            AddAll(foot, value);
            foot.Active = true;
        }
    }

    private static void AddAll(Element part, IReadOnlyList<Node> nodes)
    {
        foreach (var node in nodes) part.Add(node);
    }
}
