using Newtonsoft.Json.Linq;
using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Debug.Matches;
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
        ("Keep the last match", static () => Keep(static () => Say($"The match is in {KeptMatch}"))),
        ("Play the kept match", static () => Use(Play)),
        ("Single balls", static () => Use(static match => UIManager.inst!.Show(new TestLive(match.Match)))),
        ("Write it down ball by ball", static () => Use(Describe)),
    ];

    private static string Folder => Path.Combine(Stage.Current.Services.DataFolder, "Matches");

    private static string KeptMatch => Path.Combine(Folder, "match.json");

    /// <summary>Without a kept match the last one is kept before.</summary>
    private static void Use(Action<MatchToWatch> then)
    {
        if (File.Exists(KeptMatch)) Read(then);
        else Keep(() => Read(then));
    }

    private static void Keep(Action then)
    {
        var match = MatchDataManager.Instance.LastMatchPlayed;
        if (match.ID == Guid.Empty) Say("The club hasn't played yet. Have its next match begin in a minute.");
        else NetworkController.Instance.GetMatchRecord(match.ID).WithLoader().Then(reply =>
        {
            var file = JObject.FromObject(reply);
            file[Schedule] = JObject.FromObject(match);
            Directory.CreateDirectory(Folder);
            File.WriteAllText(KeptMatch, file.ToString());
            then();
        });
    }

    /// <summary>Also reads what the server answers to the question for a match, when somebody has saved that.</summary>
    private static void Read(Action<MatchToWatch> then)
    {
        try
        {
            var file = JObject.Parse(File.ReadAllText(KeptMatch));
            if (!NetworkResponseHelper.TryRead<LiveMatchReply>(file, out var reply, out var problem))
                throw new InvalidDataException(problem);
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
        var (balls, squads) = (Path.ChangeExtension(KeptMatch, "txt"), Path.Combine(Folder, "squads.txt"));
        File.WriteAllText(balls, MatchText.Write(match.Match));
        File.WriteAllText(squads, SquadText.Write(match.Match));
        Say($"It is in {balls}, and who played in {squads}");
    }
}
