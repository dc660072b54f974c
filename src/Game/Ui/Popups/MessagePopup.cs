using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>A message with an OK button. It can close by itself after some seconds.</summary>
public sealed class MessagePopup : BasePopup
{
    public MessagePopup(string title, string message) => Frame = new PopupFrame(title)
    {
        Body = [new Label { Text = message, Style = Lettering.Body, Wraps = true }],
        Foot = [new Gap(), new TextButton(Localize("ok"), Dismiss)],
    };

    /// <summary>Runs when the popup closes, however it closes.</summary>
    public Action? Closed { get; init; }

    public float? SecondsUntilClosed { get; init; }

    /// <summary>Nobody says it again.</summary>
    public bool IsToldOnce { get; init; }

    protected internal override bool HoldsWork => IsToldOnce;

    public override void Activate()
    {
        base.Activate();
        if (SecondsUntilClosed is { } seconds) After(seconds, Dismiss);
    }

    public override void Deactivate()
    {
        base.Deactivate();
        Closed?.Invoke();
    }
}
