using System.Globalization;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Account;

/// <summary>The saves were damaged or gone, and an older copy has stepped in. The player hears how much he has lost.</summary>
public sealed class RestoredWorld : ILoginReward
{
    private const string Key = "RestoredWorld";

    public int Order => 4;

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    /// <param name="time">From when the copy is.</param>
    public static void TellAfterLogin(Preferences preferences, DateTime time) => preferences.Set(Key, time.ToString("O", CultureInfo.InvariantCulture));

    public IEnumerator<Wait> Offer()
    {
        if (!Preferences.Has(Key)) yield break;
        var time = TimeFormat.ToLocal(DateTime.Parse(Preferences.GetText(Key), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind));
        Preferences.Delete(Key);
        UIManager.inst!.Interrupt(new MessagePopup(
            Localize("restored_title"), Localize("restored_message", TimeFormat.GetDate(time), TimeFormat.GetTime(time))) { IsToldOnce = true });
    }
}
