using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Data;
using Quendrix.Server.Squad;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>The squad that an alliance sends to the league: players whom its members lend.</summary>
internal sealed class AllianceSquad(Work work, AllianceData alliance)
{
    /// <summary>As many clubs are asked at first. The others would have nobody better.</summary>
    private const int Asked = 8;

    /// <summary>So many players of one club, as long as others have enough.</summary>
    private const int PerClub = 3;

    /// <summary>What a squad begins with.</summary>
    private static readonly Dictionary<ROLES, int> Jobs = new() { [ROLES.BT] = 7, [ROLES.BL] = 6, [ROLES.AR] = 3 };

    private readonly AllianceCampaign campaign = work.Get<AllianceCampaign>(alliance.ID);

    /// <summary>How good the eleven would be that an alliance could send today.</summary>
    public static float Estimate(Work work, AllianceData alliance)
    {
        var best = FindFit(work, alliance).GroupBy(static offer => offer.Club, static offer => offer.Player.CA)
            .SelectMany(static club => club.OrderDescending().Take(PerClub)).OrderDescending();
        return best.Take(ValidationUtil.NUM_REQUIRED_LINEUP).DefaultIfEmpty().Average();
    }

    /// <summary>The best whom the computer's members have. Managers decide themselves whom they send.</summary>
    public void Choose(DateTime time)
    {
        (campaign.Squad, campaign.Lenders) = (new SquadData
        {
            ID = alliance.ID, Revision = campaign.Squad.Revision + 1, NewTactics = new(Balance.Tactics.Usual),
        }, []);
        Fill();
        SquadBuilder.LineUpAnew(campaign.Squad, time);
        Rate();
    }

    public void Lend(Guid club, PlayerData player)
    {
        campaign.Lenders[player.ID] = club;
        campaign.Squad.AddPlayer(player.Copy());
        AutomatedValidationUtil.FixDuplicatedShirtNumber(campaign.Squad);
        Rate();
    }

    /// <summary>Players come as they are now. For those who were sold, or whose club has gone, others take their places.</summary>
    public SquadData Bring(DateTime time)
    {
        var squad = campaign.Squad;
        var gone = new List<PlayerData>();
        foreach (var (i, player) in squad.Players.ToList().Index())
        {
            if (Find(player, time) is { } now) squad.Players[i] = now;
            else gone.Add(player);
        }
        if (gone.Count == 0 && squad.Players.Count >= ValidationUtil.MIN_PLAYER_IN_SQUAD) return squad;
        gone.ForEach(Replace);
        // Then little is left of what the members have arranged.
        if (squad.Players.Count < ValidationUtil.MIN_PLAYER_IN_SQUAD || gone.Count > squad.Players.Count / 2)
        {
            Fill();
            SquadBuilder.LineUpAnew(squad, time);
        }
        squad.Revision++;
        Rate();
        return squad;
    }

    /// <summary>Alliances of all levels meet, so their squads are measured by one league.</summary>
    public void Rate() => Balance.Squads.Rate(campaign.Squad, leagueLevel: 1);

    /// <summary>As he is at that time, rested since his manager last looked. Null when he is lent no longer.</summary>
    private PlayerData? Find(PlayerData lent, DateTime time)
    {
        if (!campaign.Lenders.TryGetValue(lent.ID, out var club) || !alliance.Member.ContainsKey(club)) return null;
        var squad = work.Look<SquadData>(club);
        if (squad.GetPlayerData(lent.ID)?.Copy() is not { } player) return null;
        player.ShirtNumber = lent.ShirtNumber;
        Condition.Settle(new SquadData { Players = [player], LastUpdatedCondition = squad.LastUpdatedCondition }, time);
        return player;
    }

    /// <summary>In a small squad somebody else comes before he goes, so that all others stay where the members have put them.</summary>
    private void Replace(PlayerData last)
    {
        var squad = campaign.Squad;
        if (squad.Players.Count <= ValidationUtil.MIN_PLAYER_IN_SQUAD && FindSuccessor(last) is { Player: not null } successor)
            Lend(successor.Club, successor.Player);
        if (!squad.RemovePlayer(last.ID)) squad.Players.Remove(last);
        campaign.Lenders.Remove(last.ID);
    }

    private (Guid Club, PlayerData Player) FindSuccessor(PlayerData last) => FindFit(work, alliance)
        .Where(offer => !campaign.Squad.IsInSquad(offer.Player.ID))
        .OrderByDescending(offer => (CountOf(offer.Club) < PerClub, offer.Player.KeepsWicket == last.KeepsWicket,
            offer.Player.GetRole() == last.GetRole(), offer.Player.CA)).FirstOrDefault();

    private void Fill()
    {
        var squad = campaign.Squad;
        if (squad.Players.Count >= ValidationUtil.MIN_PLAYER_IN_SQUAD) return;
        var offers = FindFit(work, alliance).Where(offer => !campaign.Lenders.ContainsKey(offer.Player.ID))
            .OrderByDescending(static offer => offer.Player.CA).ToList();
        if (!squad.Players.Exists(static player => player.KeepsWicket)
            && offers.Find(static offer => offer.Player.KeepsWicket) is { Player: not null } keeper)
            Take(keeper);
        foreach (var (role, count) in Jobs)
        {
            var missing = count - squad.Players.Count(player => player.GetRole() == role);
            for (; missing > 0 && Find(role) is { Player: not null } offer; missing--) Take(offer);
        }
        // Nobody has more of what is missing: then whoever is good.
        while (squad.Players.Count < ValidationUtil.MIN_PLAYER_IN_SQUAD && offers.Count > 0) Take(offers[0]);

        (Guid Club, PlayerData Player) Find(ROLES role) => offers.Find(offer => offer.Player.GetRole() == role && CountOf(offer.Club) < PerClub);

        void Take((Guid Club, PlayerData Player) offer)
        {
            offers.Remove(offer);
            campaign.Lenders[offer.Player.ID] = offer.Club;
            squad.Players.Add(offer.Player.Copy());
        }
    }

    private int CountOf(Guid club) => campaign.Lenders.Values.Count(lender => lender == club);

    /// <summary>The injured are asked too where there aren't enough others for a squad, as in an alliance of one club.</summary>
    private static List<(Guid Club, PlayerData Player)> FindFit(Work work, AllianceData alliance)
    {
        var clubs = alliance.Member.Keys.OrderByDescending(club => Neighbours.Includes(work, club))
            .ThenByDescending(club => work.Look<ClubData>(club).ClubLevel).Take(Asked);
        var all = clubs.SelectMany(club => work.Look<SquadData>(club).Players, static (club, player) => (Club: club, Player: player)).ToList();
        var fit = all.FindAll(static offer => offer.Player.InjuryID == 0);
        return fit.Count < ValidationUtil.MIN_PLAYER_IN_SQUAD ? all : fit;
    }
}
