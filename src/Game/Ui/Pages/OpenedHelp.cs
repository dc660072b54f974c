using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;

namespace Quendrix.Game.Ui.Pages;

/// <summary>The pages whose help the manager has opened on this machine. Another manager begins anew.</summary>
internal static class OpenedHelp
{
    private const string openedTutorialButtonPagesKey = nameof(openedTutorialButtonPagesKey);
    private const string topMenuUserIDKey = nameof(topMenuUserIDKey);
    private const char splitChar = '|';

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    private static string User => UserManager.Instance.UserData?.ID.ToString() ?? "";

    private static string[] Pages =>
        Preferences.GetText(topMenuUserIDKey) != User ? []
            : Preferences.GetText(openedTutorialButtonPagesKey).Split(splitChar, StringSplitOptions.RemoveEmptyEntries);

    public static bool Has(string page) => Pages.Contains(page);

    public static void Add(string page)
    {
        if (Has(page)) return;
        Preferences.Set(openedTutorialButtonPagesKey, string.Join(splitChar, [.. Pages, page]));
        Preferences.Set(topMenuUserIDKey, User);
    }
}
