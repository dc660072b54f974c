using Quendrix.Game.Tests.Ui.Looks;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Harness;

namespace Quendrix.Game.Tests.Ui;

/// <summary>Pictures to look at, in which no text may be cut off.</summary>
public sealed class LookTests
{
    private static readonly (string Name, Action<UIManager> Open)[] Popups =
    [
        (nameof(LoaderPopup), static _ => LoaderPopup.Show()),
        (nameof(ConfirmPopup), static popups => popups.Show(new ConfirmPopup(Localize("exit"), Localize("want_to_quit"), static _ => { }))),
        (nameof(MessagePopup), static popups => popups.Show(new MessagePopup(Localize("error_title"), Localize("error_recovery_wait")))),
        (nameof(RemovePopup), static popups => popups.Show(new RemovePopup(static () => { }))),
        (nameof(InfoPopup), static popups => popups.Show(new InfoPopup("training"))),
        (nameof(notification_popup), static popups => popups.ShowNotification(Localize("error_general"))),
        (nameof(NetworkErrorPopup), static _ => NetworkErrorPopup.Show("lost_connection", errorCode: 1002)),
    ];

    [Theory]
    [InlineData("English")]
    [InlineData("Thai")]
    public void Widgets_and_popups_hold_their_texts(string language)
    {
        using var window = new UiWindow(static () => new KitLook(), language);
        Look(window, $"kit-{language}");
        foreach (var (name, open) in Popups)
        {
            open(window.Popups);
            window.Pass(0.5f);
            Look(window, $"{name}-{language}");
            window.Popups.DespawnAllPopup();
            window.Pass(0.5f);
        }
    }

    private static void Look(HeadlessWindow window, string name)
    {
        window.Pass(0.1f);
        window.Picture(name);
        Assert.Empty(window.CutTexts);
    }
}
