using Quendrix.Model.Fixtures;
using System.Globalization;
using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Social.Fame;

/// <summary>
/// Congratulates a manager as soon as his club has become more famous, and once a week tells him its place among the best
/// hundred.
/// </summary>
internal sealed class ClubTierRecorder : Singleton<ClubTierRecorder>, IShowsModel
{
    /// <summary>Everybody begins there.</summary>
    private const int doNotShowPopupIfTier = 1;

    private static readonly TimeSpan PauseAfterFailure = TimeSpan.FromMinutes(1);

    private RecordedClubTier? record;
    private DateTime pausedUntil;
    private bool isBusy;

    private static DateTime Now => DataManager.Instance.ServerTime;

    private static string FolderPath => Path.Combine(Stage.Current.Services.DataFolder, "ClubTier");

    private static string FullFilePath => Path.Combine(FolderPath, "UserClubTier.cti");

    private bool IsRankingDue => record!.nextDateToCalibrateRank <= Now && pausedUntil <= Now;

    /// <summary>From the login on.</summary>
    public void Begin()
    {
        record = Load();
        ShowModel();
    }

    public void ShowModel()
    {
        if (record is null || isBusy || !IsRankingDue && NumberOf(UserManager.Instance.ClubTier) <= NumberOf(record.highestClubTier))
            return;
        isBusy = true;
        Run(TellNews(record));
    }

    public static TierChangeType Compare(long recorded, long current) => (ClubFameBadge.IsTop100(recorded), ClubFameBadge.IsTop100(current)) switch
    {
        (true, false) => TierChangeType.DropWorldRank100,
        (false, true) => TierChangeType.WorldRankUp100Entry,
        (true, true) => current < recorded ? TierChangeType.WorldRankUp100Better : TierChangeType.StayWorldRank100,
        _ => TierChangeType.NoChange,
    };

    /// <summary>Midnight of the next Monday; on a Monday that of the week after.</summary>
    public static DateTime GetNextMonday(DateTime start) => Weeks.GetMonday(start).AddDays(7);

    private IEnumerator<Wait> TellNews(RecordedClubTier record)
    {
        yield return Wait.For(Run(Show(RaiseTier(record))));
        if (IsRankingDue)
        {
            var (change, isAnswered) = (TierChangeType.NoChange, false);
            pausedUntil = Now + PauseAfterFailure;
            NetworkController.Instance.CheckWorldRankWeeklyCalibration().Quietly().Always(() => isAnswered = true).Then(reply =>
            {
                if (reply.Finished) change = Calibrate(record);
            });
            yield return Wait.Until(() => isAnswered);
            yield return Wait.For(Run(Show(change)));
        }
        isBusy = false;
    }

    /// <summary>The record keeps the highest tier that was reached.</summary>
    private static TierChangeType RaiseTier(RecordedClubTier record)
    {
        var (recorded, current) = (NumberOf(record.highestClubTier), NumberOf(UserManager.Instance.ClubTier));
        if (recorded >= current) return TierChangeType.NoChange;
        record.highestClubTier = UserManager.Instance.ClubTier;
        Save(record);
        return current == doNotShowPopupIfTier ? TierChangeType.NoChange : recorded == 0 ? TierChangeType.TierInfo : TierChangeType.TierUp;
    }

    private static TierChangeType Calibrate(RecordedClubTier record)
    {
        var place = UserManager.Instance.ClubData!.WorldRanking;
        var change = Compare(record.worldRanking, place);
        (record.worldRanking, record.nextDateToCalibrateRank) = (place, GetNextMonday(Now));
        Save(record);
        return change;
    }

    private static IEnumerator<Wait> Show(TierChangeType change)
    {
        if (change == TierChangeType.NoChange) yield break;
        yield return Wait.Until(static () => UIManager.inst?.IsGoodMoment() == true);
        UIManager.inst!.Interrupt(new ClubTierPopup(change));
    }

    /// <summary>A record that can't be read, or is another manager's, begins anew.</summary>
    private static RecordedClubTier Load()
    {
        var user = UserManager.Instance.UserData!.ID;
        if (SaveHelper.IsFileExist(FullFilePath) && SaveHelper.TryLoad<RecordedClubTier>(FullFilePath, out var record) && record.userID == user) return record;
        return new RecordedClubTier { userID = user };
    }

    private static void Save(RecordedClubTier record)
    {
        if (SaveHelper.TryCheckOrCreateFolder(FolderPath)) SaveHelper.TrySave(FolderPath, FullFilePath, record);
    }

    private static int NumberOf(string? tier) => int.TryParse(tier, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
