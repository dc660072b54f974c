using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Services;

/// <summary>Opens a letter to those who help players, in the player's own mail program.</summary>
public static class SupportMail
{
    /// <summary>
    /// Who writes, and with which version, is added. The device's id and the recovery word never are: they open the account.
    /// </summary>
    /// <returns>False where no letter may have opened: then the player is told where to send it, and what he wrote is on the clipboard.</returns>
    public static bool Write(string subject, string message)
    {
        var (desktop, address) = (Stage.Current.Services.Desktop, Links.Find("support"));
        var user = UserManager.Instance.UserData?.ID.ToString() ?? "-";
        var body = $"{message}\n\nuser: {user}\nversion: {desktop.AppVersion}\nhardware: {desktop.Hardware}";
        var letter = new Uri($"mailto:{address}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}");
        if (desktop.OpenLink(letter) && desktop.KnowsWhatOpens) return true;
        desktop.ClipboardText = body;
        UIManager.inst!.Show(new MessagePopup(Localize("no_mail_title"), Localize("no_mail_program", address)));
        return false;
    }
}
