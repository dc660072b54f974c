using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Services;

/// <summary>
/// Addresses outside the game. Whoever publishes it puts his own into data/links.json. Without one for "help", the game shows its own.
/// </summary>
public static class Links
{
    private static StageServices Services => Stage.Current.Services;

    public static bool Has(string name) => FindSafe(Find(name)) is not null;

    /// <param name="name">As in "discord".</param>
    public static string Find(string name) =>
        JsonConvert.DeserializeObject<Dictionary<string, string>>(Services.Assets.ReadText("data/links.json"))![name];

    /// <summary>Opens a page in the browser, if its address is a safe one.</summary>
    /// <param name="published">An address that the server gives in place of the game's own, if any.</param>
    /// <returns>False when that isn't possible here, which the player is told.</returns>
    public static bool Open(string name, string published = "")
    {
        if ((FindSafe(published) ?? FindSafe(Find(name))) is { } link && Services.Desktop.OpenLink(link)) return true;
        UIManager.inst!.ShowNotification(Localize("link_not_opened"));
        return false;
    }

    private static Uri? FindSafe(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var link) && link.Scheme == Uri.UriSchemeHttps ? link : null;
}
