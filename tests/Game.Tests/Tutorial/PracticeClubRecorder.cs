using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Quendrix.Game.Core;
using Quendrix.Game.Live;
using Quendrix.Game.Net;
using Quendrix.Game.Training;
using Quendrix.Game.Ui.Pages;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Cup;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;
using Quendrix.Model.Wire;
using Quendrix.Server.Data;
using Quendrix.Server.Training;

namespace Quendrix.Game.Tests.Tutorial;

/// <summary>
/// Writes down what the real server says to a new club, for the club in which players practise before they have one. To record it
/// anew after
/// the server's answers have changed: <c>QUENDRIX_RECORD=1 dotnet run --project tests/Game.Tests -- -class "*PracticeClubRecorder"</c>.
/// </summary>
public class PracticeClubRecorder
{
    /// <summary>Somebody stands there in every formation. The tutorial's first step names it too.</summary>
    private const string TiredPlace = "Gully";

    [Fact]
    public void The_server_is_asked_for_a_club_a_training_and_a_match_won_in_the_last_over()
    {
        if (Environment.GetEnvironmentVariable("QUENDRIX_RECORD") is null) Assert.Skip("Only on demand.");
        using var game = TestGame.LoggedIn();
        var club = UserManager.Instance.ClubData!.ID;
        // With the tired one replaced, its preparation is perfect.
        game.OnServer(work => work.Get<SquadData>(club).Players.ForEach(static player => player.Morale = Preparation.TargetMorale));
        var lobby = Ask(game, "GetCupLobbyInfo", ("clubId", club));
        var cup = (Guid)lobby.SelectTokens("$..id").First()!;
        KeepOneCup(lobby);
        var login = Ask(game, "Authenticate", ("UID", game.Stage.Services.Desktop.DeviceId));
        login.Remove("RecoveryWord");
        TireOne((JObject)login["CricketSquadData"]!);
        ReplaceTired(game);
        var (opponent, match) = PlayUntilCloseWin(game, club, cup);
        var bonus = Ask(game, "GetTrainingBonus", ("SquadID", UserManager.Instance.SquadData.ID));
        game.OnServer(work => Refresh(work, club));
        var players = UserManager.Instance.SquadData.Players.Select(static player => player.ID).ToArray();
        var drills = QuickTrainProgram.Medium.GetDrillsForQuickTrain(new Random(1)).Select(static drill => drill.Name).Take(3).ToArray();
        var training = Ask(game, "GetTrainingResult", ("ClubID", club), ("PlayerList", players), ("DrillList", drills), ("IsWatchAds", false));
        // The assistant has enough to say meanwhile.
        foreach (var player in training["TrainingResult"]!["PlayerResult"]!) player["StarUp"] = false;
        game.OnServer(work => work.Get<TrainingDay>(club).Offer = [new("Cash", 150), new("RestPack", 4), new("Token", 3)]);
        var offers = Ask(game, "GetTrainingReward");
        var claimed = Ask(game, "ClaimTrainingReward", ("Reward", new TrainingReward("Cash", 150)));
        // What the practice club has is counted in the game itself.
        foreach (var amounts in new[] { "CurrentInAppItem", "CricketSquadData" }) claimed.Remove(amounts);
        var record = new JObject
        {
            ["Authenticate"] = login, ["GetCupLobbyInfo"] = lobby, ["RequestCupOpponent"] = opponent, ["RequestNewCupGame"] = match,
            ["GetTrainingBonus"] = bonus, ["GetTrainingResult"] = training, ["GetSquadData"] = JObject.FromObject(new ServerReply()),
            ["GetTrainingReward"] = offers, ["ClaimTrainingReward"] = claimed,
        };
        foreach (var part in record.Properties()) Console.WriteLine($"{part.Name}: {part.Value.ToString(Formatting.None).Length}");
        File.WriteAllText(Path.Combine(Repository.Root, "assets", "data", "practice.json"), record.ToString(Formatting.None));
    }

    /// <summary>Its prize is what the player really gets.</summary>
    private static void KeepOneCup(JObject lobby)
    {
        lobby.Remove("ClubData");
        var cup = lobby["CupData"]!.First!.ToObject<CupLobbyData>()!;
        (cup.Name, cup.LeaderPrize) = ("Tutorial Cup", (int)PracticePrizes.Of(PracticePrizes.Match).Cash);
        lobby["CupData"] = new JArray(JObject.FromObject(cup));
    }

    /// <summary>One player is so tired that everybody would replace him.</summary>
    private static void TireOne(JObject squad)
    {
        var tired = squad["LineUp"]!.First(static slot => (string?)slot["RegularLineUp"] == TiredPlace)["PlayerID"];
        squad["Players"]!.First(player => JToken.DeepEquals(player["ID"], tired))["Condition"] = 38f;
    }

    /// <summary>As players do before the match, in which he mustn't bat then.</summary>
    private static void ReplaceTired(TestGame game)
    {
        IPageMenu.Current!.OpenPage(Page.Squad);
        game.WaitFor("Substitutes");
        game.Press("Substitutes");
        game.Drag("R BHOSALE", onto: TiredPlace);
        game.Press("Save");
        game.WaitFor("Your changes are saved.");
    }

    private static (JObject Opponent, JObject Match) PlayUntilCloseWin(TestGame game, Guid club, Guid cup)
    {
        for (var attempt = 0; attempt < 400; attempt++)
        {
            game.OnServer(work => Refresh(work, club));
            var opponent = Ask(game, "RequestCupOpponent", ("clubId", club), ("cupId", cup));
            var info = opponent["CupMatchingData"]!["MatchInfo"]!;
            var match = Ask(game, "RequestNewCupGame", ("clubId", club), ("cupId", cup), ("matchData", info), ("isSkipLiveMatch", false));
            if (IsCloseWin(info, match, club)) return (opponent, match);
        }
        throw new InvalidOperationException("No match was close enough.");
    }

    private static void Refresh(Work work, Guid club)
    {
        foreach (var player in work.Get<SquadData>(club).Players) (player.Condition, player.InjuryID, player.RecoveryRemain) = (100, 0, 0);
        (work.Get<ClubData>(club).CupDailyWin, work.Get<ClubData>(club).DailyCupRewardData) = (0, []);
    }

    /// <summary>The club bats last, and who came from the bench wins it with the last ball, a four or a six.</summary>
    private static bool IsCloseWin(JToken info, JObject answer, Guid club)
    {
        Assert.True(NetworkResponseHelper.TryRead<CupGameReply>(answer, out var match, out var problem), problem);
        var (record, report) = (match!.CupMatchResultData!, match.MatchReportData!);
        if (report.homeBatFirst || report.homeStats.Runs <= report.awayStats.Runs) return false;
        var seen = new MatchToWatch(info.ToObject<MatchData>()!, new LiveMatchReply(record.MatchData, report, null));
        var last = seen.Match.Balls.Last();
        var substitute = UserManager.Instance.SquadData.LineUp.Find(static slot => slot.RegularLineUp == TiredPlace)!.PlayerID;
        return last.Timeline is { Over: >= 19, Ball: >= 4 } && last.Actions.Exists(action => action.Runs >= 4 && action.Actor == substitute);
    }

    private static JObject Ask(TestGame game, string action, params (string Key, object? Value)[] values)
    {
        var message = new NetworkCommunicationModel(action);
        foreach (var (key, value) in values) message.AddValueData(key, value);
        JObject? answer = null;
        NetworkController.Instance.Request(new ServerCall<JObject>(message)).Otherwise(error => throw new InvalidOperationException($"{action}: {error}"))
            .Then(reply => answer = reply);
        game.WaitUntil(() => answer is not null, action);
        return answer!;
    }
}
