using System.Globalization;
using Quendrix.Model.Account;
using Quendrix.Model.Chat;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Calls for developers; the server refuses them unless it was started for that.</summary>
partial class NetworkController
{
    private const string FormDate = "MM/dd/yyyy H:mm:ss zzz";

    public ServerCall<ServerReply> DebugStartSeason() => Post("DebugStartSeason", "Season/start");

    public ServerCall<ServerReply> DebugStopSeason() => Post("DebugStopSeason", "Season/end");

    public ServerCall<ServerReply> DebugChangeMatchTime(Guid matchID, DateTime newTime) =>
        Post("ChangeMatchTime", "match/changematchscheduletime",
            ("Date", newTime.ToString(FormDate, CultureInfo.InvariantCulture)), ("MatchID", matchID),
            ("LeagueID", OwnClub.Competitives[CompetitiveType.League]), ("ClubID", OwnClub.ID));

    public ServerCall<ServerReply> Debug_ResetData() => Ask("Debug_Reset");

    public ServerCall<ServerReply> DebugMoveTime(int minutes) => Ask("Debug_MoveTime", ("Minutes", minutes));

    public ServerCall<ChatState> DebugChatState() => Request(new ServerCall<ChatState>(Message("DebugChatState", []), "chat/state"));

    private ServerCall<ServerReply> Post(string action, string endPoint, params ReadOnlySpan<(string Key, object? Value)> values) =>
        Request(new ServerCall<ServerReply>(Message(action, values), endPoint));
}
