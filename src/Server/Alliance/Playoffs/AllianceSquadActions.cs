using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Actions;
using Quendrix.Server.Players;
using Quendrix.Server.Squad;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>The squad that the members choose together. All of them may, until the matches begin.</summary>
public sealed class AllianceSquadActions : AllianceFeature
{
    public AllianceSquadReply GetAllianceSquad()
    {
        var (squad, campaign) = Enter();
        squad.Bring(Now);
        return Show(campaign);
    }

    /// <param name="revision">
    /// Of the squad that was changed, see <see cref="SquadData.Revision"/>: who didn't know what another has saved meanwhile must
    /// look at it first.
    /// </param>
    public AllianceSquadReply UpdateAllianceSquad(List<UnitLineUp> formation, SquadActions.SubSquad subSquad, Dictionary<Guid, string> tactics,
        int? revision = null)
    {
        var (squad, campaign) = EnterToChange();
        squad.Bring(Now);
        AllianceRule.Refuse(revision is { } known && known != campaign.Squad.Revision, "error_al_squad_changed");
        new Arrangement([.. formation, .. GetNew(campaign.Squad, formation)], subSquad, tactics).Apply(campaign.Squad);
        campaign.Squad.Revision++;
        squad.Rate();
        TellChange();
        return Show(campaign);
    }

    /// <summary>The club lends one of its players.</summary>
    public AllianceSquadReply AddPlayerToAllianceSquad(Guid playerToAdd)
    {
        var (squad, campaign) = EnterToChange();
        var player = Squad.GetPlayerData(playerToAdd);
        AllianceRule.Refuse(player is null || campaign.Lenders.ContainsKey(playerToAdd), "error_al_squad_player");
        AllianceRule.Refuse(player!.IsPlayerInjured(Now), "error_al_squad_injured");
        AllianceRule.Refuse(campaign.Squad.Players.Count >= ValidationUtil.MAX_PLAYER_IN_SQUAD, "error_al_squad_full");
        squad.Lend(ClubId, player);
        TellChange();
        return Show(campaign);
    }

    /// <summary>A player whom an alliance sends to its league, as his own club has him.</summary>
    /// <param name="clubID">Any member of the alliance.</param>
    [AnyClub]
    public PlayerViewReply GetAllianceLeaguePlayerView(Guid playerID, Guid clubID)
    {
        var lender = Work.TryLook<ClubData>(clubID, out var club) && Work.TryLook<AllianceCampaign>(club.AllianceID, out var campaign)
            ? campaign.Lenders.GetValueOrDefault(playerID) : Guid.Empty;
        return PlayerActions.Show(Work, Club, playerID, lender);
    }

    private bool IsDrafting => LeagueWeek.Of(Now).GetPeriod(Now) == AllianceLeagueStatus.DraftingSquadPeriod;

    private static AllianceSquadReply Show(AllianceCampaign campaign) => new(campaign.Squad, campaign.Lenders);

    /// <summary>Players who were lent after the sender had looked wait on the bench.</summary>
    private static IEnumerable<UnitLineUp> GetNew(SquadData squad, List<UnitLineUp> formation)
    {
        var free = new Queue<SquadRole>(Enum.GetValues<SquadRole>().Where(static role => SquadData.IsReserve(role))
            .Except(formation.Select(static slot => slot.Role)));
        return from player in squad.Players
               where !formation.Exists(slot => slot.PlayerID == player.ID) && free.Count > 0
               select new UnitLineUp { PlayerID = player.ID, Role = free.Dequeue() };
    }

    private (AllianceSquad, AllianceCampaign) Enter()
    {
        var alliance = Enter(Club.AllianceID);
        var isIn = Work.TryGet<AllianceCampaign>(alliance.ID, out var campaign) && campaign.League != Guid.Empty;
        AllianceRule.Refuse(!isIn, "error_al_league_gone");
        return (new AllianceSquad(Work, alliance), campaign!);
    }

    private (AllianceSquad, AllianceCampaign) EnterToChange()
    {
        var entered = Enter();
        AllianceRule.Refuse(!IsDrafting, "save_alliance_squad_unavaliable");
        return entered;
    }
}
