using System.Globalization;
using System.Text.Json;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Quendrix.Server.Account;
using Quendrix.Server.Chat;
using Quendrix.Server.Data;
using Quendrix.Server.Fixtures;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Transport;

/// <summary>Lets developers end a season, begin one, and move a match. Nobody logs in here: it is off unless asked for.</summary>
internal sealed class DebugCalls(Store store, ChatSystem chat, Action<string> log)
{
    private delegate void Call(Work work, ManagerAccount account, IFormCollection form);

    public void Map(WebApplication app)
    {
        Map(app, "/api/Season/start", (work, account, _) => Seasons.Enter(work, account));
        Map(app, "/api/Season/end", (work, account, _) => Seasons.Leave(work, account));
        Map(app, "/api/match/changematchscheduletime", MoveMatch);
        app.MapPost("/api/chat/state", () =>
        {
            var state = chat.Describe();
            return Results.Json(new { success = true, state.Players, state.Channels }, JsonSerializerOptions.Default);
        });
    }

    private void Map(WebApplication app, string path, Call call) => app.MapPost(path, async (HttpRequest request) =>
    {
        try
        {
            var form = await request.ReadFormAsync();
            store.Run(work => call(work, work.Get<ManagerAccount>(ReadId(form, "default_userID")), form));
            return Results.Json(new { success = true });
        }
        catch (Exception failure)
        {
            log($"{path} failed: {failure}");
            return Results.Json(new { success = false });
        }
    });

    private static void MoveMatch(Work work, ManagerAccount account, IFormCollection form)
    {
        var id = ReadId(form, "MatchID");
        var match = work.Get<Schedule>(ReadId(form, "LeagueID")).Matches.Single(match => match.ID == id);
        var time = DateTimeOffset.ParseExact(form["Date"].ToString(), "MM/dd/yyyy H:mm:ss zzz", CultureInfo.InvariantCulture);
        if (match.IsRecorded) work.Remove<PlayedMatch>(match.ID);
        (match.Time, match.IsRecorded, match.IsCalledOff, match.Score) = (time.UtcDateTime, false, false, null);
    }

    private static Guid ReadId(IFormCollection form, string key) => Guid.Parse(form[key].ToString());
}
