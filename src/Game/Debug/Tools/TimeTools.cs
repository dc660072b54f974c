using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Debug.Tools;

/// <summary>Nobody waits for a match or a season.</summary>
internal sealed class TimeTools : DebugTool
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    public override string Name => "Time";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("Next match in a minute", ChangeNextMatchTime),
        ("An hour later", static () => Expect(Server.DebugMoveTime(60))),
        ("A day later", static () => Expect(Server.DebugMoveTime((int)Day.TotalMinutes))),
        ("A week later", static () => Expect(Server.DebugMoveTime(7 * (int)Day.TotalMinutes))),
        ("Begin a season", static () => Expect(Server.DebugStartSeason())),
        ("End the season", static () => Expect(Server.DebugStopSeason())),
    ];

    private static NetworkController Server => NetworkController.Instance;

    private static void ChangeNextMatchTime()
    {
        var match = MatchDataManager.Instance.NextMatch;
        if (match.ID == Guid.Empty) Say("There is no next match. Begin a season first.");
        else Expect(Server.DebugChangeMatchTime(match.ID, DataManager.Instance.ServerTime.AddMinutes(1)));
    }

    private static void Expect(ServerCall<ServerReply> call) => call.WithLoader()
        .Otherwise(static error => Say($"The server refuses: {error} It needs its developers' setting, as with QUENDRIX_DEBUG=1 or --debug."))
        .Then(static _ => AskToRestart());
}
