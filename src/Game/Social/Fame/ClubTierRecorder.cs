using System.Globalization;
using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Social.Fame;

/// <summary>Congratulates a manager when his club has become more famous, and once a week tells him its place among the best hundred.</summary>
internal sealed class ClubTierRecorder : ILoginReward
{
    /// <summary>Everybody begins there.</summary>
    private const int doNotShowPopupIfTier = 1;

    private readonly string folderPath = Path.Combine(Stage.Current.Services.DataFolder, "ClubTier");

    public int Order => 60;

    private string FullFilePath => Path.Combine(folderPath, "UserClubTier.cti");

    public IEnumerator<Wait> Offer()
    {
        var record = Load();
        if (RaiseTier(record) is var change and not TierChangeType.NoChange) Show(change);
        Save(record);
        if (record.nextDateToCalibrateRank > DataManager.Instance.ServerTime) yield break;

        var isAnswered = false;
        NetworkController.Instance.CheckWorldRankWeeklyCalibration().Quietly().Always(() => isAnswered = true).Then(reply =>
        {
            if (reply.Finished) Calibrate(record);
        });
        yield return Wait.Until(() => isAnswered);
    }

    public static TierChangeType Compare(long recorded, long current) => (ClubFameBadge.IsTop100(recorded), ClubFameBadge.IsTop100(current)) switch
    {
        (true, false) => TierChangeType.DropWorldRank100,
        (false, true) => TierChangeType.WorldRankUp100Entry,
        (true, true) => current < recorded ? TierChangeType.WorldRankUp100Better : TierChangeType.StayWorldRank100,
        _ => TierChangeType.NoChange,
    };

    /// <summary>Midnight of the next Monday; on a Monday that of the week after.</summary>
    public static DateTime GetNextMonday(DateTime start) => start.Date.AddDays(7 - ((int)start.DayOfWeek + 6) % 7);

    /// <summary>The record keeps the highest tier that was reached.</summary>
    private static TierChangeType RaiseTier(RecordedClubTier record)
    {
        var (recorded, current) = (NumberOf(record.highestClubTier), NumberOf(UserManager.Instance.ClubTier));
        if (recorded >= current) return TierChangeType.NoChange;
        record.highestClubTier = UserManager.Instance.ClubTier;
        return current == doNotShowPopupIfTier ? TierChangeType.NoChange : recorded == 0 ? TierChangeType.TierInfo : TierChangeType.TierUp;
    }

    private void Calibrate(RecordedClubTier record)
    {
        var place = UserManager.Instance.ClubData!.WorldRanking;
        var change = Compare(record.worldRanking, place);
        (record.worldRanking, record.nextDateToCalibrateRank) = (place, GetNextMonday(DataManager.Instance.ServerTime));
        Save(record);
        if (change != TierChangeType.NoChange) Show(change);
    }

    /// <summary>A record that can't be read, or is another manager's, begins anew.</summary>
    private RecordedClubTier Load()
    {
        var user = UserManager.Instance.UserData!.ID;
        if (SaveHelper.IsFileExist(FullFilePath) && SaveHelper.TryLoad<RecordedClubTier>(FullFilePath, out var record) && record.userID == user) return record;
        return new RecordedClubTier { userID = user };
    }

    private void Save(RecordedClubTier record)
    {
        if (SaveHelper.TryCheckOrCreateFolder(folderPath)) SaveHelper.TrySave(folderPath, FullFilePath, record);
    }

    private static void Show(TierChangeType change) => UIManager.inst!.Show(new ClubTierPopup(change));

    private static int NumberOf(string? tier) => int.TryParse(tier, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
