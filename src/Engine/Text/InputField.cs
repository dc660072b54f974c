using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>Takes typed text, in one line or in many. Limits and checks are for the player, not for what code writes.</summary>
public partial class InputField : Control, ITextHandler, IKeyHandler, IDragHandler, IWheelHandler, IShowsText
{
    private const float LowestHeight = 56;
    private const float UsualWidth = 320;

    private static readonly SKColor PlaceholderColor = new(0xFF8B9A93);
    private static readonly SKColor EditColor = new(0xFF00A832);
    private static readonly Insets Padding = new(20, 8);

    private readonly EditView view = new();
    private readonly Label placeholder = new();

    public InputField()
    {
        Look = new PanelLook { Fill = SKColors.White, Radius = 16, BorderColor = 0xFFCFD6D2, BorderWidth = 3 };
        Add(view);
        Add(placeholder);
        Style = new TextStyle { Color = 0xFF24332D };
    }

    /// <summary>Told each change, also one made by code, before the call that made it returns.</summary>
    public Handlers<Action<string>> Changed { get; } = [];

    /// <summary>
    /// Told when the player presses Enter in a field of one line. The edit ends after that, unless something around it takes the
    /// key.
    /// </summary>
    public Handlers<Action<string>> Submitted { get; } = [];

    public Handlers<Action> EditStarted { get; } = [];

    /// <summary>Told when the field loses the focus for whatever reason; see <see cref="WasCancelled"/>.</summary>
    public Handlers<Action<string>> EditEnded { get; } = [];

    /// <summary>The player pressed Escape, which brought back the text from before, or the field went away under him.</summary>
    public bool WasCancelled { get; private set; }

    public InputKind Kind { get; set; }

    /// <summary>The longest text that the player can enter, in UTF-16 units. Zero: any length.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>Enter begins a new line, and long lines go on in the next one.</summary>
    public bool IsMultiline
    {
        get => view.Wraps;
        set
        {
            view.Wraps = placeholder.Wraps = value;
            Arrange();
        }
    }

    /// <summary>What to enter here, shown while there is no text.</summary>
    public string Placeholder
    {
        get => placeholder.Text;
        set => placeholder.Text = value;
    }

    public string ShownText => view.Shown.Text;

    public TextStyle Style
    {
        get => view.Style;
        set
        {
            view.Style = value;
            Arrange();
        }
    }

    protected override float MeasureWidth() => UsualWidth;

    protected override float MeasureHeight(float width) =>
        Math.Max(LowestHeight, view.ContentHeight(width - Padding.Width) + Padding.Height);

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        if (!IsEditing) return;
        var edge = PanelLook.None with { Radius = Radius, BorderWidth = BorderWidth, BorderColor = EditColor };
        Draw(canvas, edge, new SKRect(0, 0, size.X, size.Y));
    }

    /// <summary>A single line stands in the middle of the height.</summary>
    private void Arrange()
    {
        var inside = Place.Inside(Padding);
        view.Place = placeholder.Place = IsMultiline ? inside : inside with
        {
            AnchorMin = new Vector2(0, 0.5f), AnchorMax = new Vector2(1, 0.5f), Size = new Vector2(-Padding.Width, float.NaN),
        };
        placeholder.Style = Style with { Color = PlaceholderColor };
    }
}
