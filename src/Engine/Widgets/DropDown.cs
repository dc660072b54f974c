using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using SkiaSharp;

namespace Quendrix.Engine.Widgets;

/// <summary>Shows the chosen one of some options, and all of them in a list above everything else when it is clicked.</summary>
public class DropDown : Control, IClickHandler, IKeyHandler
{
    private const float ArrowWidth = 18;

    /// <summary>Of what invites to choose, which looks like an input field's placeholder.</summary>
    private const float UnchosenOpacity = 0.55f;

    private readonly Image picture = new() { Width = 40, Height = 30, Active = false };
    private readonly Label caption = new() { Grow = 1 };
    private DropDownList? list;
    private int chosen = -1;

    public DropDown()
    {
        Look = new PanelLook { Fill = SKColors.White, Radius = 16, BorderColor = 0xFFCFD6D2, BorderWidth = 3 };
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(20, 0, 30 + ArrowWidth, 0) };
        Height = 56;
        Style = new TextStyle { Color = 0xFF24332D };
        Add(picture);
        Add(caption);
    }

    /// <summary>Told each real change with the new index, also one made by code.</summary>
    public Handlers<Action<int>> Changed { get; } = [];

    /// <summary>Told when the list has closed, and whether the player chose something from it.</summary>
    public Handlers<Action<bool>> Closed { get; } = [];

    public bool IsOpen => list is not null;

    public IReadOnlyList<DropDownOption> Options
    {
        get;
        set
        {
            Close();
            field = value;
            SetSilently(chosen < value.Count ? chosen : -1);
        }
    } = [];

    /// <summary>The index of the chosen option, or -1 for none.</summary>
    public int Chosen
    {
        get => chosen;
        set
        {
            if (chosen == value) return;
            SetSilently(value);
            Changed.Tell(this, handler => handler(value));
        }
    }

    /// <summary>What it shows: the chosen option's text, until another one is set.</summary>
    public string Caption
    {
        get => caption.Text;
        set => caption.Text = value;
    }

    /// <summary>Of the caption and the options.</summary>
    public TextStyle Style
    {
        get => caption.Style;
        set => caption.Style = value;
    }

    public void SetSilently(int value)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(value, -1);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(value, Options.Count);
        chosen = value;
        var option = value < 0 ? null : Options[value];
        Caption = option?.Text ?? "";
        caption.Opacity = option is null ? UnchosenOpacity : 1;
        picture.Sprite = option?.Picture;
        picture.Active = option?.Picture is not null;
    }

    public void Open()
    {
        if (IsOpen || !AcceptsInput || Options.Count == 0) return;
        MakeSound();
        list = Stage!.Kept.Add(new DropDownList(this));
        list.TakeFocus();
    }

    public void Close()
    {
        if (IsOpen) EndWith(chosen, hasChosen: false);
    }

    void IClickHandler.Clicked(PointerEvent pointer) => Open();

    public bool KeyPressed(KeyPress press)
    {
        if (press.Key is not (Key.Up or Key.Down)) return false;
        Open();
        return true;
    }

    internal void Choose(int option)
    {
        MakeSound();
        EndWith(option, hasChosen: true);
    }

    protected override void OnHidden()
    {
        Close();
        base.OnHidden();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        var (left, middle, half) = (size.X - 20 - ArrowWidth, size.Y / 2, ArrowWidth / 2);
        var line = Brush.Line(Style.Color, 3, SKStrokeCap.Round);
        canvas.DrawLine(left, middle - half / 2, left + half, middle + half / 2, line);
        canvas.DrawLine(left + half, middle + half / 2, left + ArrowWidth, middle - half / 2, line);
    }

    private void EndWith(int option, bool hasChosen)
    {
        list!.Destroy();
        list = null;
        if (IsShown) Stage!.Keyboard.Focus(this);
        Chosen = option;
        Closed.Tell(this, handler => handler(hasChosen));
    }
}
