using Quendrix.Game.Core.Localization;

namespace Quendrix.Game.Ui.Popups;

/// <summary>Explains a page.</summary>
public sealed class InfoPopup(string topic) : TextPopup(Localize($"info_{topic}_title"), Localize($"info_{topic}_content"))
{
    public static bool Has(string topic) => LocalizationManager.Instance.HasText($"info_{topic}_content");
}
