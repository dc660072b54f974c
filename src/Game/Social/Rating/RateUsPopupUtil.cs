using Quendrix.Engine.Platform;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Account;
using Quendrix.Model.Sheets;

namespace Quendrix.Game.Social.Rating;

/// <summary>Asks a manager who has just had a success to rate the game: once a day at most, and never again when he has.</summary>
public sealed class RateUsPopupUtil : Singleton<RateUsPopupUtil>
{
    private const string ClubKey = "RateUsClubId";
    private const string StatusKey = "RateUsStatus";
    private const string CupWinsKey = "RateUsNumWonConsecutiveCupMatch";
    private const string LastShownKey = "RateUsPopupLastShownTime";
    private const string MinutesKey = "RateUsPlayMinute";

    private const int LowestClubLevel = 2;
    private const int CupWinsBetween = 5;
    private static readonly TimeSpan Pause = TimeSpan.FromDays(1);

    private RateUsSettings settings = new(false, false, 0);

    /// <summary>The settings page offers it too.</summary>
    public bool IsButtonEnabled => settings.IsButtonEnabled;

    private static ClubData Club => UserManager.Instance.ClubData!;

    private Preferences Preferences => Stage!.Services.Preferences;

    /// <summary>From now on successes are noticed, if the published sheet allows it.</summary>
    public IEnumerator<Wait> Begin()
    {
        BeginClub();
        var request = RequestCsvContainer.Published("RateUsConfig");
        request.RequestCsvText();
        yield return Wait.Until(() => request.IsFinished);
        if (!GoogleSheetHelper.TryParseGoogleSheet(request.CsvText, out var lines) || lines.Count < 2) yield break;
        settings = RateUsSettings.Read([.. lines.Select(static line => line.ToList())], Club.Country);
        if (!settings.IsPopupEnabled) yield break;
        UIManager.inst!.PopupClosing.Add(Notice);
        Run(CountMinutes());
    }

    private bool HasAskedToday =>
        DateTimeHelper.TryParse(Preferences.GetText(LastShownKey), out var last) && DataManager.Instance.ServerTime - last < Pause;

    public void SetRateStatus() => Preferences.Set(StatusKey, "True");

    /// <summary>Another club on this device begins anew; the time played is the device's.</summary>
    private void BeginClub()
    {
        if (Preferences.GetText(ClubKey) == Club.ID.ToString()) return;
        Preferences.Set(ClubKey, Club.ID.ToString());
        Preferences.Set(StatusKey, "False");
        Preferences.Set(CupWinsKey, 0);
        Preferences.Set(LastShownKey, "");
    }

    private IEnumerator<Wait> CountMinutes()
    {
        while (true)
        {
            yield return Wait.Seconds(60);
            Preferences.Set(MinutesKey, Preferences.GetNumber(MinutesKey) + 1);
        }
    }

    private void Notice(BasePopup popup)
    {
        if (popup is ITellsOfSuccess { Success: { } success } && MayAsk() && (success != Success.CupWin || CountCupWin()) && !HasAskedToday) Run(AskSoon());
    }

    private bool MayAsk()
    {
        if (settings.Hours is not { } hours || Preferences.GetNumber(MinutesKey) / 60 < hours) return false;
        return Preferences.GetText(StatusKey) != "True" && Club.ClubLevel >= LowestClubLevel;
    }

    private bool CountCupWin()
    {
        var count = Preferences.GetNumber(CupWinsKey) + 1;
        Preferences.Set(CupWinsKey, count);
        return count % CupWinsBetween == 0;
    }

    private IEnumerator<Wait> AskSoon()
    {
        yield return Wait.Until(static () => UIManager.inst?.IsGoodMoment() == true);
        // There may have been two successes before it.
        if (HasAskedToday) yield break;
        Preferences.Set(LastShownKey, DateTimeHelper.ConvertToString(DataManager.Instance.ServerTime));
        UIManager.inst!.Interrupt(new RateUsPopup());
    }
}
