using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Services;

/// <summary>Opens a letter to those who help players, in the player's own mail program.</summary>
public static class SupportMail
{
    /// <summary>
    /// Who writes, and with which version, is added. The device's id and the recovery word never are: they open the account.
    /// </summary>
    public static void Write(string subject, string message)
    {
        var (desktop, address) = (Stage.Current.Services.Desktop, Links.Find("support"));
        var user = UserManager.Instance.UserData?.ID.ToString() ?? "-";
        var body = $"{message}\n\nuser: {user}\nversion: {desktop.AppVersion}\nhardware: {desktop.Hardware}";
        var letter = new Uri($"mailto:{address}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}");
        if (!desktop.OpenLink(letter)) UIManager.inst!.ShowNotification(Localize("no_mail_program", address));
    }
}
