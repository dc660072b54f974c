using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;

namespace Quendrix.Game.Shops;

/// <summary>
/// Fetches after a login what the makers of the game give to all managers, and tells of it. Nobody waits for that: it happens beside
/// whatever the player does. What fails is tried again after the next login.
/// </summary>
public sealed partial class CompensationManager : Singleton<CompensationManager>
{
    private const string ReferralData = "ReferralData";

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    private static string UserId => UserManager.Instance.UserData!.ID.ToString();

    public IEnumerator<Wait> StartCompensationProcess()
    {
        yield return Wait.For(Run(ClaimReferralDataReward()));
        var request = RequestCsvContainer.Published(CompensationTotalReceivedData.Sheet);
        request.RequestCsvText();
        yield return Wait.Until(() => request.IsFinished);
        var compensations = CompensationTotalReceivedData.Parse(request.CsvText, LocalizationManager.Instance.CurrentLangID);
        LoadFile();
        foreach (var compensation in compensations.Where(IsUnclaimed).ToArray()) yield return Wait.For(Run(Claim(compensation)));
        foreach (var compensation in compensations.Where(known => compensationSaveData.Untold.Contains(known.CompensateName)).ToArray())
            yield return Wait.For(Run(Tell(compensation)));
    }

    private static Goods GoodsOf(CompensationSingleReceivedData compensation) =>
        compensation.GetGoods(DataManager.Instance.InAppItemSettings, DataManager.Instance.OwnBaseMoney);

    private static string ReceivedKey(CompensationSingleReceivedData compensation) =>
        $"Compensation {UserId} {compensation.CompensateName}";

    /// <summary>What was paid then: by now the club may play in another league, where gifts are worth something else.</summary>
    private static Goods ReceivedGoodsOf(CompensationSingleReceivedData compensation) =>
        JsonConvert.DeserializeObject<Dictionary<string, int>>(Preferences.GetText(ReceivedKey(compensation))) is { } received
            ? Goods.Sum(received)
            : GoodsOf(compensation);

    private static ServerCall<CompensationReply> Ask(string name, Goods goods) =>
        NetworkController.Instance.ClaimCompensateReward(CompensationModel.Create(name, goods, NetworkController.Instance.PassPhrase)).Quietly();

    private bool IsUnclaimed(CompensationSingleReceivedData compensation) =>
        compensation.IsActive(DataManager.Instance.ServerTime) && !compensationSaveData.ContainsCompensation(compensation.CompensateName);

    private IEnumerator<Wait> Claim(CompensationSingleReceivedData compensation)
    {
        var isAnswered = false;
        Ask(compensation.CompensateName, GoodsOf(compensation)).Always(() => isAnswered = true).Then(reply =>
        {
            compensationSaveData.AddClaimedCompensation(compensation.CompensateName, hasAlreadyShownPopup: !reply.ClaimedSuccess);
            SaveFile();
            if (!reply.ClaimedSuccess) return;
            Preferences.Set(ReceivedKey(compensation), JsonConvert.SerializeObject(reply.Reward));
            // The popup that tells of it comes at once, mostly, and has it counted.
            UIManager.inst?.RewardCounters?.StartUpdatingItemsAmount();
        });
        yield return Wait.Until(() => isAnswered);
    }

    /// <summary>When it suits the player.</summary>
    private IEnumerator<Wait> Tell(CompensationSingleReceivedData compensation)
    {
        yield return Wait.Until(static () => UIManager.inst is { MayGreet: true });
        UIManager.inst!.Interrupt(new CompensatePopup(compensation, ReceivedGoodsOf(compensation)));
        Preferences.Delete(ReceivedKey(compensation));
        compensationSaveData.MakeAsAlreadyShownPopup(compensation.CompensateName);
        SaveFile();
    }

    /// <summary>A manager who came by an invitation gets a present. The invitation is kept until the server has answered.</summary>
    private IEnumerator<Wait> ClaimReferralDataReward()
    {
        var name = Preferences.GetText(ReferralData).Split('|')[0];
        if (name.Length == 0 || Preferences.GetText(Invitation.referralUserIDKey) != UserId)
        {
            ForgetReferral();
            yield break;
        }
        var isAnswered = false;
        Ask(name, default).Always(() => isAnswered = true).Then(reply =>
        {
            ForgetReferral();
            if (reply.ClaimedSuccess) UIManager.inst?.Interrupt(new ClaimedRewardPopup(Goods.Sum(reply.Reward)));
        });
        yield return Wait.Until(() => isAnswered);
    }

    private static void ForgetReferral()
    {
        Preferences.Delete(ReferralData);
        Preferences.Delete(Invitation.referralUserIDKey);
    }
}
