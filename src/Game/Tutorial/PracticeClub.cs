using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Live;
using Quendrix.Game.Net;
using Quendrix.Game.Training;
using Quendrix.Model.Account;
using Quendrix.Model.Cup;
using Quendrix.Model.Live;
using Quendrix.Model.Rewards;
using Quendrix.Model.Training;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Tutorial;

/// <summary>
/// A club to try things out in before one has any. It lives in the game's own model, so that all pages show it, and what they ask the
/// server is answered from what the server once said to such a club.
/// </summary>
internal sealed class PracticeClub
{
    private const string LineUpKey = "PracticeLineUp";

    private JObject answers = [];
    private DateTime morning;

    private static NetworkController Server => NetworkController.Instance;

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    public void Enter()
    {
        ForgetClub();
        answers = JObject.Parse(Stage.Current.Services.Assets.ReadText("data/practice.json"));
        if (TutorialManager.Instance.CheckPoint.Length > 0 && Preferences.Has(LineUpKey))
            answers["Authenticate"]!["CricketSquadData"]!["LineUp"] = JArray.Parse(Preferences.GetText(LineUpKey));
        Server.BeginPractice(Answer);
        var login = LoginReply.Read((JObject)answers["Authenticate"]!, static unreadable => Log.Error($"PracticeClub: {unreadable}"));
        login.UserData.TutorialCheckPoint = "";
        login.UserData.Add(PracticePrizes.Sum(WonPrizes.Names));
        // It plays no league, so that nothing keeps it from its cup.
        login.ClubData.Competitives.Clear();
        DataManager.Instance.Load(login);
        var model = UserManager.Instance;
        (model.UserData, model.ClubData, model.SquadData) = (login.UserData, login.ClubData, login.CricketSquadData);
        morning = login.ServerTime;
    }

    /// <summary>Call it after a pause: this club has only one day, and nobody who was away for a night finds that it has ended.</summary>
    public void BeginDay() => DataManager.Instance.SetServerTime(morning);

    public void Leave()
    {
        ForgetClub();
        Server.EndPractice();
        answers = [];
    }

    /// <summary>Whoever goes on later finds his team as he left it.</summary>
    public void KeepLineUp()
    {
        if (answers.Count > 0) Preferences.Set(LineUpKey, JsonConvert.SerializeObject(UserManager.Instance.SquadData.LineUp));
    }

    /// <summary>Managers that have worked for a club go with it. The next one gets new ones.</summary>
    private static void ForgetClub()
    {
        foreach (var manager in Stage.Current.Kept.Children.Where(static node => node is UserManager or DataManager or MatchDataManager or TrainingManager)
            .ToArray())
            manager.Destroy();
    }

    /// <summary>The player keeps the prize when he gets a club of his own.</summary>
    public static Goods Win(string prize)
    {
        var goods = PracticePrizes.Of(prize);
        if (!WonPrizes.Names.Contains(prize)) UserManager.Instance.UserData!.Add(goods);
        WonPrizes.Add(prize);
        return goods;
    }

    /// <summary>The cup that it plays in.</summary>
    public CupLobbyData FindCup() => Read<CupLobbyReply>("GetCupLobbyInfo").CupData[0];

    /// <summary>A match that the club wins with its last ball.</summary>
    public MatchToWatch FindMatch()
    {
        var info = Read<CupOpponentReply>("RequestCupOpponent").CupMatchingData.MatchInfo;
        var game = Read<CupGameReply>("RequestNewCupGame");
        return new MatchToWatch(info, new LiveMatchReply(game.CupMatchResultData!.MatchData, game.MatchReportData!, null));
    }

    private T Read<T>(string action) where T : class =>
        NetworkResponseHelper.TryRead<T>((JObject)answers[action]!, out var reply, out var problem) ? reply : throw new FormatException($"{action}: {problem}");

    private Reply Answer(NetworkCommunicationModel question)
    {
        if (answers[question.ActionName] is not JObject values) return Reply.Failed($"Nobody practises {question.ActionName}.");
        if (question.Values["Reward"]?.ToObject<TrainingReward>() is { } chosen)
        {
            Win(chosen.Reward);
            UserManager.Instance.SquadData.TrainingRewardReadyToClaimed = false;
        }
        return new Reply(true, (JObject)values.DeepClone());
    }
}
