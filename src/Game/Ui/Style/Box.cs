using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Ui.Style;

/// <summary>What cards and popups have in common: a head, below it the contents, and a grey foot for actions.</summary>
public abstract class Box : Panel, IKeyHandler
{
    private readonly Column body = new() { Grow = 1 };
    private readonly Panel foot = new() { Fill = Surface.Foot, Active = false };

    /// <param name="margin">Left and right of what stands in the foot.</param>
    protected Box(Element head, float footHeight, float margin)
    {
        Fill = Surface.Card;
        ClipsChildren = true;
        Flow = new ColumnFlow();
        foot.Height = footHeight;
        foot.Flow = new RowFlow { Spacing = 16, Padding = new Insets(margin, 0) };
        Add(head);
        Add(body);
        Add(foot);
    }

    /// <summary>Room kept free around the contents. Tables and tabs want none.</summary>
    public Insets Padding
    {
        get => body.Flow!.Padding;
        set => body.Flow = body.Flow! with { Padding = value };
    }

    /// <summary>Room between the contents.</summary>
    public float Spacing
    {
        get => body.Flow!.Spacing;
        set => body.Flow = body.Flow! with { Spacing = value };
    }

    /// <summary>Below each other, as wide as the box.</summary>
    public IReadOnlyList<Node> Body
    {
        get => body.Children;
        init => AddAll(body, value);
    }

    /// <summary>Side by side. A <see cref="Gap"/> among them pushes the rest to the right.</summary>
    public IReadOnlyList<Node> Foot
    {
        get => foot.Children;
        init
        {
            AddAll(foot, value);
            foot.Active = value.Count > 0;
        }
    }

    /// <summary>False hides the foot while there is nothing to do.</summary>
    public bool HasFoot
    {
        get => foot.Active;
        set => foot.Active = value;
    }

    public Fill FootFill
    {
        get => foot.Fill;
        set => foot.Fill = value;
    }

    /// <summary>
    /// Enter presses the main button, or else the golden one, also out of a field. Where that can't be pressed yet, the player stays in the field.
    /// </summary>
    public bool KeyPressed(KeyPress press)
    {
        if (press.Key != Key.Enter || Stage!.Keyboard.Focused is IClickHandler and not ITextHandler) return false;
        var buttons = All<TextButton>(includeHidden: false).ToLookup(static button => button.Weight);
        var weight = buttons.Contains(ButtonWeight.Main) ? ButtonWeight.Main : ButtonWeight.Gold;
        if (buttons[weight].ToArray() is not [var main]) return false;
        main.Click();
        return true;
    }

    private static void AddAll(Element part, IReadOnlyList<Node> nodes)
    {
        foreach (var node in nodes) part.Add(node);
    }
}
