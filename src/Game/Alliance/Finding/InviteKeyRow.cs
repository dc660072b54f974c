using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Finding;

/// <summary>Joins the alliance whose key somebody has handed on.</summary>
internal sealed class InviteKeyRow : Row, IKeyHandler
{
    private readonly InputField key = new() { Name = "invite_key", Placeholder = Localize("al_key_hint"), CharacterLimit = 20, Width = 300 };

    public InviteKeyRow() : base(16) => Children = [key, new TextButton(Localize("al_join"), Join) { Weight = ButtonWeight.Outlined }];

    /// <summary>Enter means this key, whatever else can be joined beside it.</summary>
    public bool KeyPressed(KeyPress press)
    {
        if (press.Key != Key.Enter || Stage!.Keyboard.Focused != key) return false;
        Join();
        return true;
    }

    /// <summary>A key is typed for one visit.</summary>
    protected override void OnHidden()
    {
        key.Text = "";
        base.OnHidden();
    }

    private void Join()
    {
        if (key.Text.Trim() is { Length: > 0 } typed) AllianceManager.Instance.JoinAllianceWithKey(typed);
    }
}
