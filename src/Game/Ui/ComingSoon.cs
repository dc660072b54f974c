using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Ui;

/// <summary>What a button does while the thing that it opens isn't built yet.</summary>
public static class ComingSoon
{
    public static void Tell() => IPageMenu.Current?.ShowBackDropPopup(Localize("coming_soon"));
}
