using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Chat.Box;

/// <summary>
/// Shows a talk and lets the manager take part in it: <c>new ChatBoxUI(ChatTalks.Instance.Alliance)</c>, wherever there is room. Several
/// may show the same talk.
/// </summary>
public class ChatBoxUI : Column, IKeyHandler, IShowsModel
{
    private readonly ChatTalk talk;
    private readonly ChatUIMessage ruler = new();
    private readonly ListView<ChatEntry> list;
    private readonly Label remark = new() { Style = Lettering.Note, Wraps = true };
    private readonly Row remarkRow;
    private readonly ChatField inputField = new() { Width = 0, Grow = 1 };
    private readonly IconButton sendButton = new("send", size: 60) { Weight = ButtonWeight.Main };

    public ChatBoxUI(ChatTalk talk)
    {
        this.talk = talk;
        Grow = 1;
        list = new ListView<ChatEntry>
        {
            Grow = 1, RowHeight = 100, CreateRow = static () => new ChatUIMessage(), HeightOf = entry => ruler.HeightOf(entry, list!.ActualSize.X),
        };
        list.Add(new DateLabel(list));
        Add(list);
        Add(remarkRow = new Row(padding: new Insets(28, 8)) { Children = [remark] });
        Add(new Panel
        {
            Fill = Surface.Head, Height = 96, Flow = new RowFlow { Spacing = 14, Padding = new Insets(24, 0) },
            Children = [.. Tools, inputField, sendButton],
        });
        inputField.Changed.Add(OnInputChanged);
        inputField.Submitted.Add(_ => OnSendMessagePressed());
        sendButton.Clicked.Add(OnSendMessagePressed);
    }

    /// <summary>What stands before the field.</summary>
    protected virtual IEnumerable<Element> Tools => [];

    public void Focus() => inputField.FocusWhenReady();

    /// <summary>After Enter he may go on writing.</summary>
    public bool KeyPressed(KeyPress press) => press.Key == Key.Enter && Stage!.Keyboard.Focused == inputField;

    public virtual void ShowModel() => UpdateChatUI();

    protected override void OnShown()
    {
        base.OnShown();
        inputField.Text = talk.Draft;
        talk.Changed += UpdateChatUI;
        talk.Watch(looks: true);
        UpdateChatUI();
        ScrollToEnd();
    }

    protected override void OnHidden()
    {
        talk.Changed -= UpdateChatUI;
        talk.Watch(looks: false);
        base.OnHidden();
    }

    private bool IsAtEnd => list.Offset.Y >= list.Range.Y - 60;

    private void OnInputChanged(string text)
    {
        talk.Draft = text;
        ShowState();
    }

    private void OnSendMessagePressed()
    {
        if (talk.Obstacle is not null || string.IsNullOrWhiteSpace(inputField.Text)) return;
        if (talk.Say(inputField.Text) is { } reason)
        {
            Remark(Localize(reason), isBad: true);
            return;
        }
        inputField.Text = "";
        ScrollToEnd();
    }

    private void UpdateChatUI()
    {
        var wasAtEnd = IsAtEnd;
        list.Items = talk.Entries;
        if (wasAtEnd) ScrollToEnd();
        ShowState();
    }

    /// <summary>Whoever reads further up isn't disturbed.</summary>
    private void ScrollToEnd()
    {
        if (list.Items.Count > 0) list.Show(list.Items.Count - 1);
    }

    private void ShowState()
    {
        var obstacle = talk.Obstacle;
        inputField.Placeholder = talk.Invitation;
        inputField.Interactable = obstacle is null;
        sendButton.Interactable = obstacle is null && !string.IsNullOrWhiteSpace(inputField.Text);
        if (inputField.IsAwaited) Focus();
        Remark(obstacle ?? (talk.Entries.Count == 0 ? Localize("chat_nothing_said") : ""), isBad: false);
    }

    /// <summary>It takes room from the list, and not from the last message.</summary>
    private void Remark(string text, bool isBad)
    {
        var wasAtEnd = IsAtEnd;
        remark.Text = text;
        remark.Style = remark.Style with { Color = isBad ? ColorPalette.Font.notice_red : Ink.Soft };
        remarkRow.Active = text.Length > 0;
        if (wasAtEnd) ScrollToEnd();
    }
}
