using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Home;

/// <summary>What a button does while the thing that it opens isn't built yet.</summary>
public static class ComingSoon
{
    /// <summary>Opens the popup if there is one.</summary>
    public static void Open(string popupName)
    {
        if (Templates.Has(popupName)) UIManager.inst!.SpawnPopup(popupName);
        else Tell();
    }

    public static void Tell() => TopMenu.Instance?.Menu.ShowBackDropPopup(Localize("coming_soon"));
}
