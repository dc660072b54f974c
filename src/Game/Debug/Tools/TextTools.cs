using Quendrix.Game.Core.Localization;

namespace Quendrix.Game.Debug.Tools;

/// <summary>Finds texts that are in no language file: only those from there get a mark.</summary>
internal sealed class TextTools : DebugTool
{
    public override string Name => "Texts";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        .. LocalizationManager.LanguageList.Select(static language => (language.Value, (Action)(() => Texts.SetLanguage(language.Key)))),
        ("Mark texts with @", static () => Texts.IsDebugging = !Texts.IsDebugging),
    ];

    private static LocalizationManager Texts => LocalizationManager.Instance;
}
