namespace Quendrix.Game.Core.Localization;

/// <summary>Known in all files of the game, so that a page reads <c>new Label { Text = Localize("squad") }</c>.</summary>
public static class LocalizeUtil
{
    public static string Localize(string key, params object[] values) => LocalizationManager.Instance.GetText(key, values);
}
