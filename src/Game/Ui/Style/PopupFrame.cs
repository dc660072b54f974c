using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>The box of a popup. Its banner holds the title and the button that closes it.</summary>
public sealed class PopupFrame : Box
{
    private const float BannerHeight = 140;
    private const float PlainBannerHeight = 100;
    private const float FootHeight = 108;
    private const float Margin = 36;

    /// <summary>Of the window that stays free above and below a popup that takes all it can get.</summary>
    private const float Edge = 40;

    private readonly Panel banner;
    private readonly Label title = new()
    {
        Style = Lettering.Banner with { LineHeight = 0.9f }, SmallestSize = 26, Wraps = true, HighestHeight = 66, VerticalAlign = Align.Center,
    };

    private readonly Label subtitle = new()
    {
        Style = Lettering.Body with { Color = Ink.White, LineHeight = 0.85f }, SmallestSize = Lettering.Smallest, Wraps = true, HighestHeight = 46,
        VerticalAlign = Align.Center, Active = false,
    };

    /// <param name="height">Not a number: as high as its contents.</param>
    public PopupFrame(string title = "", float width = 800, float height = float.NaN)
        : this(new Panel { Fill = Surface.Banner, Height = PlainBannerHeight, Flow = new RowFlow { Spacing = 24, Padding = new Insets(Margin, 0) } })
    {
        Place = Place.Center(width, height);
        Title = title;
    }

    private PopupFrame(Panel banner) : base(banner, FootHeight, Margin)
    {
        this.banner = banner;
        Radius = 28;
        Shadow = Surface.PopupShadow;
        Padding = new Insets(Margin, 32);
        Spacing = 20;
        banner.Add(new Column { Children = [title, subtitle] });
        banner.Add(new Gap());
        banner.Add(CloseButton);
    }

    /// <summary>It is as high as the window allows, up to this: for what is long, as lists are.</summary>
    public float Highest
    {
        init
        {
            Place = new Place(new(0.5f, 0), new(0.5f, 1), new(0.5f), Vector2.Zero, new(Width, -2 * Edge));
            HighestHeight = value;
        }
    }

    public IconButton CloseButton { get; } = new("close", size: 68);

    public string Title
    {
        get => title.Text;
        set => title.Text = value;
    }

    public string Subtitle
    {
        get => subtitle.Text;
        set
        {
            subtitle.Text = value;
            subtitle.Active = value.Length > 0;
            if (subtitle.Active) banner.Height = BannerHeight;
        }
    }

    /// <summary>Before the title, as a flag or a picture.</summary>
    public Element Picture
    {
        init => banner.Add(value).Index = 0;
    }

    /// <summary>In place of title and subtitle, with the height that it needs.</summary>
    public Element Banner
    {
        init
        {
            foreach (var node in banner.Children.Where(node => node != CloseButton).ToList()) node.Destroy();
            (banner.Add(value).Index, value.Grow, banner.Height) = (0, 1, value.Height);
        }
    }

    /// <summary>Behind the title.</summary>
    public IReadOnlyList<Node> Head
    {
        init
        {
            foreach (var node in value) banner.Add(node).Index = banner.Children.Count - 3;
        }
    }
}
