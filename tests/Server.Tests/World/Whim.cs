using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Alliance.Playoffs;
using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.Players;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.World;

/// <summary>What comes into a manager's mind: any request there is, with values from his world. Many will be refused.</summary>
/// <param name="managers">The clubs of all who play.</param>
internal sealed class Whim(Work work, Guid clubId, List<Guid> managers, Random random)
{
    private static readonly List<MethodInfo> Actions =
    [
        .. ActionTable.Methods.Where(static method => !method.IsDefined(typeof(BeforeLoginAttribute)) && method.DeclaringType != typeof(DebugActions))
            .OrderBy(static method => method.Name, StringComparer.Ordinal),
    ];

    private readonly ClubData club = work.Look<ClubData>(clubId);
    private readonly SquadData squad = work.Look<SquadData>(clubId);
    private readonly AllianceCampaign campaign = work.LookOrNew<AllianceCampaign>(work.Look<ClubData>(clubId).AllianceID);
    private readonly int count = random.Next(1, 5);

    public (string Action, JObject Values) Draw()
    {
        var action = random.Pick(Actions);
        // Whoever only looks changes little.
        if (action.Name.StartsWith("Get")) action = random.Pick(Actions);
        var edited = action.DeclaringType == typeof(AllianceSquadActions) ? campaign.Squad : squad;
        var values = new JObject();
        foreach (var parameter in action.GetParameters())
            if (Draw(parameter, action.Name, edited) is { } value) values[parameter.Name!] = JToken.FromObject(value);
        return (action.Name, values.ContainsKey("formation") ? Swap(values, edited.Players) : values);
    }

    /// <summary>Two players take each other's places.</summary>
    private JObject Swap(JObject values, List<PlayerData> players)
    {
        var (one, other) = ($"{Pick(players).ID}", $"{Pick(players).ID}");
        return JObject.Parse(values.ToString(Formatting.None).Replace(one, "?").Replace(other, one).Replace("?", other));
    }

    private object? Draw(ParameterInfo parameter, string action, SquadData edited) => parameter.Name!.ToLowerInvariant() switch
    {
        "formation" => edited.LineUp,
        "subsquad" => new { BattingList = edited.Batters, BowlerList = edited.Bolwers, WicketKeeperList = edited.WicketKeepers },
        "tactics" => edited.NewTactics,
        "squadid" => squad.ID,
        "playerid" or "playerlist" or "players" when parameter.ParameterType == typeof(List<Guid>) =>
            random.Shuffled(squad.Players).Take(count).Select(static player => player.ID),
        "playerid" or "playertoadd" => Pick(FindPlayers(action)).ID,
        "restpacklist" or "moralepacklist" or "daylist" => Enumerable.Repeat(random.Next(4), count),
        "drilllist" => random.Shuffled(Drill.All).Take(count).Select(static drill => drill.Name),
        "role" => nameof(ROLES.AR),
        "speciality" => random.Pick(CricketSpeciality.All).ID,
        "clubid" or "friendclubid" or "opponantclubid" => Pick([.. managers, .. club.PendingFriendList, .. work.Look<League>(club.LeagueID).Clubs]),
        "clubmemberid" or "memberid" or "givetomemberid" => work.TryLook<AllianceData>(club.AllianceID, out var own)
            ? Pick([.. own.ToBeApproveMember, .. own.Member.Keys.Intersect(managers)]) : clubId,
        "allianceid" or "myallianceid" or "homeallianceid" when club.AllianceID != Guid.Empty => club.AllianceID,
        "allianceid" or "myallianceid" or "homeallianceid" or "opponentallianceid" or "awayallianceid" => PickAlliance().ID,
        "alliancekey" => PickAlliance().AllianceKey,
        "allianceleagueid" => campaign.League,
        "channelname" => random.Pick(Balance.AllianceRules.Channels),
        "sponsordescription" => Pick([.. Balance.AllianceRules.Sponsors.SponsorReward.Keys]),
        "fund" => random.Next(1, 500),
        "matchid" => Pick(work.Look<Schedule>(club.LeagueID).Matches.FindAll(match => match.IsOf(clubId))).ID,
        "cupid" => NextDraw?.Cup ?? Pick([.. work.All<TimedCup>().Where(cup => cup.End > work.Now)]).ID,
        "matchdata" => new MatchData { ID = NextDraw?.Match ?? Guid.Empty },
        "facilitytype" => Pick([.. club.Ground.Keys]),
        "packagename" => Pick([.. Balance.Money.Items.InAppItemPackage!.Keys]),
        "jersey" => new ClubJerseyData(random.Pick(IdentityCatalogue.Jerseys)),
        "emblem" => new ClubEmblemData(random.Pick(IdentityCatalogue.Emblems)),
        "jerseyid" => Pick([.. club.Jerseys.Keys]),
        "emblemid" => Pick([.. club.Emblems.Keys]),
        _ => DrawPlain(parameter.ParameterType),
    };

    private object? DrawPlain(Type type) =>
        type == typeof(bool) ? random.Next(2) == 0
        : type == typeof(int) ? random.Next(12)
        : type == typeof(string) ? $"Name {random.Next(1000)}"
        : type == typeof(Guid) ? random.NextId()
        : type.IsEnum ? Enum.GetValues(type).GetValue(random.Next(Enum.GetValues(type).Length)) : null;

    private CupDraw? NextDraw => work.LookOrNew<CupCampaign>(clubId).Draws.Values.FirstOrDefault(
        draw => work.TryLook<TimedCup>(draw.Cup, out var cup) && cup.End > work.Now);

    private List<PlayerData> FindPlayers(string action) => action switch
    {
        "BuyTransferPlayer" => work.LookOrNew<TransferMarket>(club.LeagueID).Offers.ConvertAll(static offer => offer.Player),
        "BuySpecialTransferPlayer" => work.LookOrNew<SpecialTransferPlayer>(clubId).Players,
        _ => squad.Players,
    };

    /// <summary>One of a manager if there is any, so that they meet.</summary>
    private AllianceData PickAlliance() => Pick([.. work.All<AllianceData>().OrderBy(alliance => managers.IndexOf(alliance.Captain))
        .ThenBy(static alliance => alliance.Name, StringComparer.Ordinal).TakeLast(3)]);

    private T Pick<T>(List<T> from) => from.Count > 0 ? random.Pick(from) : Activator.CreateInstance<T>();
}
