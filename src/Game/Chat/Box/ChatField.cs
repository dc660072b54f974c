using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Model.Chat;

namespace Quendrix.Game.Chat.Box;

/// <summary>Takes what somebody wants to say. Escape leaves it as it is, for later.</summary>
internal sealed class ChatField : InputField, IKeyHandler
{
    public ChatField()
    {
        Radius = 28;
        CharacterLimit = ChatRules.LongestText;
        Clean = EmojiFilter.Remove;
    }

    /// <summary>The manager will write here, but the field isn't in sight yet or takes nothing yet.</summary>
    public bool IsAwaited { get; private set; }

    public void FocusWhenReady()
    {
        IsAwaited = !IsShown || !AcceptsInput;
        if (!IsAwaited) Focus();
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (IsAwaited) FocusWhenReady();
    }

    bool IKeyHandler.KeyPressed(KeyPress press)
    {
        if (press.Key != Key.Escape) return KeyPressed(press);
        Stage!.Keyboard.Focus(null);
        return false;
    }
}
