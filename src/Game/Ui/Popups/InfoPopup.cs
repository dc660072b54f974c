using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>Explains a page.</summary>
public sealed class InfoPopup : TextPopup
{
    /// <param name="show">Shows on the page itself what is meant; null where nobody can.</param>
    public InfoPopup(string topic, Action? show = null) : this(topic, show, new TextButton(Localize("show_me")))
    {
    }

    private InfoPopup(string topic, Action? show, TextButton button)
        : base(Localize($"info_{topic}_title"), Localize($"info_{topic}_content"), show is null ? [] : [new Gap(), button]) => button.Clicked.Add(() =>
    {
        Dismiss();
        show!();
    });

    public static bool Has(string topic) => LocalizationManager.Instance.HasText($"info_{topic}_content");
}
