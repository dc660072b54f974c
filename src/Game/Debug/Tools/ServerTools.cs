using System.Diagnostics;
using System.Net.NetworkInformation;
using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Debug.Load;
using Quendrix.Game.Net;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Debug.Tools;

/// <summary>How the server stands much company, and what it answers.</summary>
internal sealed class ServerTools : DebugTool
{
    private const int Few = 30;
    private const int Many = 100;

    private static readonly TimeSpan Duration = TimeSpan.FromSeconds(10);
    private static readonly TimeSpan PingLimit = TimeSpan.FromSeconds(2);

    public override string Name => "Server";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ($"{Few} managers play", static () => Play(Few)),
        ($"{Many} managers play", static () => Play(Many)),
        ("Another manager here", static () => Say($"His game keeps its files in {SecondGames.Instance.Start()}")),
        ($"{Few} managers here", static () => SecondGames.Instance.Run(SecondGames.Instance.SpawnClients(Few))),
        ("They all go", static () => SecondGames.Instance.EndAll()),
        ("Ping", Ping),
        ("Download", Download),
        ("My league", static () => Server.GetLeagueData().WithLoader().Then(static reply => Say(LeagueGroupingDemo.Write(reply.LeagueData)))),
        ("My level's tasks", static () => Show(Server.GetManagerLevelContent())),
        ("Ten requests about friends", static () => Server.TestMethodForFriendRequests()),
        ("Turn my shelf round", TurnShelf),
        ("Claim no reward", static () => Show(Server.ClaimManagerLevelReward(Guid.Empty))),
    ];

    private static NetworkController Server => NetworkController.Instance;

    /// <summary>Each sticker goes to the next place.</summary>
    private static void TurnShelf()
    {
        var shelf = UserManager.Instance.UserData!.ActiveAchievementSticker;
        var turned = shelf.ToDictionary(static place => place.Key % 3 + 1, static place => place.Value);
        Server.Run(Server.UpdateActiveSticker(turned, () => Say(JsonConvert.SerializeObject(turned))));
    }

    private static void Ping()
    {
        var host = StressTarget.Current.Game.Host;
        DebugTools.Instance.RunAlone("Ping", async _ =>
        {
            using var ping = new Ping();
            var reply = await ping.SendPingAsync(host, (int)PingLimit.TotalMilliseconds);
            return reply.Status == IPStatus.Success ? $"{host} answers after {reply.RoundtripTime} ms" : $"{host} doesn't answer: {reply.Status}";
        });
    }

    /// <summary>From the address that the developer has typed, or what each game reads at its start.</summary>
    private static void Download()
    {
        var address = Uri.TryCreate(DebugTools.Instance.TextParam, UriKind.Absolute, out var typed) && typed.Scheme is "https" or "http"
            ? typed : new Uri(Server.Servers[Server.ServerSelect].Http, "/sheets/ServerInfo");
        var since = Stopwatch.GetTimestamp();
        Stage.Current.Services.Web.Get(address, Duration, reply => Say(reply.IsSuccess
            ? $"{address}: {reply.Body.Length:N0} bytes in {Stopwatch.GetElapsedTime(since).TotalMilliseconds:0} ms"
            : $"{address} can't be read: {reply.Error}"));
    }

    private static void Play(int managers)
    {
        var test = new ClientStressTest(StressTarget.Current, Duration);
        DebugTools.Instance.RunAlone($"{managers} managers play", _ => test.Play(managers));
    }

    private static void Show<T>(ServerCall<T> call) where T : ServerReply => call.WithLoader()
        .Otherwise(static error => Say($"The server refuses: {ServerError.Explain(error)}"))
        .Then(static reply => Say(JsonConvert.SerializeObject(reply, Formatting.Indented)));
}
