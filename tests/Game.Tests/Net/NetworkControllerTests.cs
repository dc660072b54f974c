using Newtonsoft.Json.Linq;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Harness;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server;
using Quendrix.Server.Ground;

namespace Quendrix.Game.Tests.Net;

public class NetworkControllerTests
{
    [Fact]
    public void Questions_wait_for_the_connection_and_for_each_other_whatever_goes_wrong()
    {
        using var server = new AnsweringServer();
        using var window = new HeadlessWindow();
        var (asked, handled) = (new List<string>(), new List<string>());
        foreach (var action in new[] { "A", "B", "D", "LogClientError" })
        {
            server.Answers[action] = _ =>
            {
                lock (asked) asked.Add(action);
                return new { };
            };
        }
        var game = NetworkController.Instance;
        game.Servers[game.ServerSelect] = server.Address;

        Ask<ServerReply>("A").Then(_ =>
        {
            handled.Add("A");
            Ask<ServerReply>("D").Then(_ => handled.Add("D"));
            throw new InvalidOperationException("a page's fault");
        });
        Ask<TournamentRewardReply>("B").Then(_ => handled.Add("B")).Otherwise(_ => handled.Add("B is incomplete"));
        Ask<ServerReply>("C").Then(_ => handled.Add("C")).Otherwise(error => handled.Add($"C: {error}"));
        window.Frames(5);
        Assert.Empty(asked);

        ErrorLog.Expect("a page's fault");
        ErrorLog.Expect("B: the reply has no TournamentRewardData.");
        game.StartNewConnection();
        window.WaitUntil(() => handled.Contains("D") && asked.Count == 5);
        Assert.Equal(["A", "B", "D", "LogClientError", "LogClientError"], asked);
        Assert.Equal(["A", "B is incomplete", "C: no", "D"], handled);

        ServerCall<T> Ask<T>(string action) where T : class => game.Request(new ServerCall<T>(new NetworkCommunicationModel(action)));
    }

    [Fact]
    public void Who_comes_when_all_places_are_taken_reads_it()
    {
        using var game = TestGame.LoggedIn();
        using var full = GameServer.Start(new GameServerOptions { Folder = Path.Combine(game.Folder, "Full"), Places = 0 });
        var network = NetworkController.Instance;
        network.Servers[network.ServerSelect] = ServerAddress.TryParse(full.HttpAddress.ToString())!;
        network.StartNewConnection();
        game.WaitFor("The server is full");
    }

    [Fact]
    public void A_lost_connection_fails_each_question_once_even_when_it_is_asked_again()
    {
        using var game = TestGame.LoggedIn();
        var failures = 0;
        NetworkController.Instance.GetLeagueData().Quietly();
        Ask();
        game.StopServer();
        game.WaitFor("Connection lost");
        Assert.Equal(1, failures);

        void Ask() => NetworkController.Instance.GetSeasonLeagueStatus().Otherwise(_ =>
        {
            if (++failures < 10) Ask();
        });
    }

    [Theory]
    [InlineData(299, false)]
    [InlineData(301, true)]
    public void Who_was_away_for_long_starts_anew(int seconds, bool restarts)
    {
        using var game = TestGame.LoggedIn();
        game.Stage.Pause(true);
        game.Clock.Advance(TimeSpan.FromSeconds(seconds));
        game.Stage.Pause(false);
        game.Pass(1);
        Assert.Equal(restarts, game.Shows("Restart"));
    }

    /// <summary>Who leaves the game open finds that a new day has started. What others did at night he reads after that.</summary>
    [Fact]
    public void News_that_are_told_once_wait_for_the_restart_that_waits_for_the_player()
    {
        using var game = TestGame.LoggedIn();
        var own = UserManager.Instance.ClubData!.ID;
        game.Clock.Advance(DataManager.Instance.TimeUntilEndOfDay + TimeSpan.FromSeconds(5));
        game.WaitFor("Restart");
        game.WaitForAnswers();
        game.OnServer(work => work.GetOrAdd<HelpNews>(own).Helpers.Add("Ben"));
        game.Clock.Advance(TimeSpan.FromHours(7));
        game.Pass(1);
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitFor("Ben helped you to build");
    }

    [Fact]
    public void What_replies_say_of_the_club_is_shown_at_once_but_not_when_they_were_refused()
    {
        using var game = TestGame.LoggedIn();
        var shown = game.Stage.Kept.Add(new TokenTeller());
        var before = UserManager.Instance.UserData!.goldCoin;
        ErrorLog.Expect("A: the reply has no ClaimedSuccess.");
        Deliver("""{"IsSuccess": true, "ClaimedSuccess": true, "TokenLeft": 7}""");
        Deliver("""{"IsSuccess": true, "ClaimedSuccess": false, "TokenLeft": 8}""");
        Deliver("""{"IsSuccess": true, "TokenLeft": 9}""");
        Assert.Equal([before, 7], shown.Told);

        static void Deliver(string values)
        {
            var call = new ServerCall<DailyRewardReply>(new NetworkCommunicationModel("A")).Quietly();
            call.Answer(new Reply(true, JObject.Parse(values)));
        }
    }

    private sealed class TokenTeller : Element, IShowsModel
    {
        public List<int> Told { get; } = [];

        public void ShowModel() => Told.Add(UserManager.Instance.UserData!.goldCoin);
    }
}
