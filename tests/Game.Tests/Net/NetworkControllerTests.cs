using Newtonsoft.Json.Linq;
using Quendrix.Game.Net;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Wire;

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

        Ask("A").Then(_ =>
        {
            handled.Add("A");
            Ask("D").Then(_ => handled.Add("D"));
            throw new InvalidOperationException("a page's fault");
        });
        Ask("B").Then(["Needed"], _ => handled.Add("B")).Otherwise(_ => handled.Add("B is incomplete"));
        Ask("C").Then(_ => handled.Add("C")).Otherwise(reply => handled.Add($"C: {reply.Error}"));
        window.Frames(5);
        Assert.Empty(asked);

        ErrorLog.Expect("a page's fault");
        ErrorLog.Expect("B: the reply has no Needed.");
        game.StartNewConnection();
        window.WaitUntil(() => handled.Contains("D") && asked.Count == 5);
        Assert.Equal(["A", "B", "D", "LogClientError", "LogClientError"], asked);
        Assert.Equal(["A", "B is incomplete", "C: no", "D"], handled);

        ServerCall Ask(string action) => game.Request(new ServerCall(new NetworkCommunicationModel(action)));
    }

    [Fact]
    public async Task A_lost_connection_fails_each_question_once_even_when_it_is_asked_again()
    {
        using var game = await TestGame.LoggedIn();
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
    public async Task Who_was_away_for_long_starts_anew(int seconds, bool restarts)
    {
        using var game = await TestGame.LoggedIn();
        game.Stage.Pause(true);
        game.Clock.Advance(TimeSpan.FromSeconds(seconds));
        game.Stage.Pause(false);
        game.Pass(1);
        Assert.Equal(restarts, game.Shows("Restart"));
    }

    [Fact]
    public void Values_are_read_as_what_is_asked_for()
    {
        var reply = new Reply(true, JObject.Parse("""{"Number": 7, "Text": "7", "Nothing": null, "Name": "Cup", "List": [3]}"""));

        Assert.Equal((7, 7, 0), (reply.Get<int>("Number"), reply.Get<int>("Text"), reply.Get<int>("Missing")));
        Assert.Equal(("7", 7m), (reply.Get<string>("Number"), reply.Get<decimal>("Text")));
        Assert.False(reply.Get<bool>("Nothing"));
        Assert.Null(reply.Get<ClubData>("Nothing"));
        Assert.Null(reply.Get<ClubData>("List"));
        Assert.Equal("", new Reply(false, new JObject { ["Error"] = new JObject() }).Error);
        Assert.Equal((CompetitiveType.League, (CompetitiveType)7), (reply.Get<CompetitiveType>("Name"), reply.Get<CompetitiveType>("Number")));
    }
}
