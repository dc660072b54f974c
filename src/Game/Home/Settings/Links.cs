using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Game.Home.TopBar;

namespace Quendrix.Game.Home.Settings;

/// <summary>Addresses outside the game. Whoever publishes it puts his own into data/links.json.</summary>
internal static class Links
{
    private static StageServices Services => Stage.Current.Services;

    public static void Open(string name)
    {
        var links = JsonConvert.DeserializeObject<Dictionary<string, Uri>>(Services.Assets.ReadText("data/links.json"))!;
        if (!Services.Desktop.OpenLink(links[name])) TopMenu.Instance!.Menu.ShowBackDropPopup(Localize("link_not_opened"));
    }
}
