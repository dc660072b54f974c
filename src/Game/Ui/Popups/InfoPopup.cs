using Quendrix.Game.Startup;

namespace Quendrix.Game.Ui.Popups;

/// <summary>Explains a page.</summary>
public sealed class InfoPopup : TextPopup
{
    public static bool Has(string topic) => LocalizationManager.Instance.HasText($"info_{topic}_content");

    public void Show(string topic) => Show(Localize($"info_{topic}_title"), Localize($"info_{topic}_content"));
}
