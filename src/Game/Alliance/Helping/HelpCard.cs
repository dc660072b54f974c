using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>One thing to do for the others: who or what it is about, what it brings, how far it is, and the button that does it.</summary>
public sealed class HelpCard : Panel
{
    private readonly Label title = new() { Wraps = true, MaxLines = 2, SmallestSize = Lettering.Smallest };
    private readonly Row state = new(10) { Width = 0, Grow = 1 };

    /// <param name="note">Below the title, as what it brings.</param>
    /// <param name="progress">Left of the button.</param>
    public HelpCard(Element picture, string title, Element note, Element? progress, TextButton button)
    {
        Radius = 18;
        Flow = new ColumnFlow { Spacing = 8, Padding = new Insets(18, 14) };
        this.title.Text = title;
        picture.Size = new(52);
        if (progress is not null) state.Add(progress);
        button.Height = 56;
        Button = button;
        Children =
        [
            new Row(16) { Grow = 1, Children = [picture, new Column(2, horizontal: Align.Start) { Width = 0, Grow = 1, Children = [this.title, note] }] },
            new Row(12) { Height = 60, Children = [state, button] },
        ];
        IsFirst = false;
    }

    public TextButton Button { get; }

    /// <summary>The first card asks loudest.</summary>
    internal bool IsFirst
    {
        set
        {
            Fill = value ? Surface.Head : Surface.Glass;
            title.Style = Lettering.Strong with { Size = 23, LineHeight = 0.88f, Color = value ? Ink.Dark : Ink.White };
            foreach (var label in All<Label>().Where(label => label != title && label.Nearest<TextButton>() is null))
                label.Style = label.Style with { Color = value ? Ink.Soft : Ink.Mint };
        }
    }

    /// <summary>So much favour is earned by it.</summary>
    public static Element Earns(int favour) =>
        new Row(8)
        {
            Children = [new Label { Text = Localize("al_you_get"), Style = Note }, new Amount(Ui.UIManager.IconType.Favour, favour) { Style = Note }],
        };

    public static Label Text(string text) => new() { Text = text, Style = Note, SmallestSize = Lettering.Smallest };

    private static TextStyle Note => Lettering.Note with { Size = 20 };
}
