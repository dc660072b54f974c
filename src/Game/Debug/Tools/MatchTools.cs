using Newtonsoft.Json.Linq;
using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Live;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;

namespace Quendrix.Game.Debug.Tools;

/// <summary>Keeps a match in a file and plays it from there, as often as one likes and without its server.</summary>
internal sealed class MatchTools : DebugTool
{
    private const string Schedule = "Match";

    public override string Name => "Matches";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("Keep the last match", Keep),
        ("Play the kept match", static () => Read(Play)),
        ("Write it down ball by ball", static () => Read(Describe)),
    ];

    private static string Folder => Path.Combine(Stage.Current.Services.DataFolder, "Matches");

    private static string KeptMatch => Path.Combine(Folder, "match.json");

    private static void Keep()
    {
        var match = MatchDataManager.Instance.LastMatchPlayed;
        if (match.ID == Guid.Empty) Say("The club hasn't played yet. Have its next match begin in a minute.");
        else NetworkController.Instance.GetMatchRecord(match.ID).WithLoader().Then(reply =>
        {
            var file = JObject.FromObject(reply);
            file[Schedule] = JObject.FromObject(match);
            Directory.CreateDirectory(Folder);
            File.WriteAllText(KeptMatch, file.ToString());
            Say($"The match is in {KeptMatch}");
        });
    }

    /// <summary>Also reads what the server answers to the question for a match, when somebody has saved that.</summary>
    private static void Read(Action<MatchToWatch> then)
    {
        try
        {
            var file = JObject.Parse(File.ReadAllText(KeptMatch));
            if (!ReplyShape.TryRead<LiveMatchReply>(file, out var reply, out var problem)) throw new InvalidDataException(problem);
            var match = file[Schedule]?.ToObject<MatchData>() ?? new MatchData { HomeClub = UserManager.Instance.ClubData!.GetClubInfoData() };
            then(new MatchToWatch(match, reply) { CanBeSkipped = true });
        }
        catch (Exception exception)
        {
            Say($"{KeptMatch} can't be played: {exception.Message}");
        }
    }

    private static void Play(MatchToWatch match)
    {
        UIManager.inst!.GetPopup<DebugPopup>()?.Dismiss();
        IPageMenu.Current!.OpenPage(Page.Live, subject: match);
    }

    private static void Describe(MatchToWatch match)
    {
        var file = Path.ChangeExtension(KeptMatch, "txt");
        File.WriteAllText(file, MatchText.Write(match.Match));
        Say($"It is in {file}");
    }
}
