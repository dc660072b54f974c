using Quendrix.Model.Players;
using Quendrix.Model.Reports;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;
using Quendrix.Server.Live.Engine;
using Quendrix.Server.Squad;
using static Quendrix.Server.Balance.Performance;

namespace Quendrix.Server.Live;

/// <summary>What a match leaves behind at a club: money and packs, tired players, some hurt, some proud.</summary>
internal sealed class Aftermath(Work work, PlayedMatch match, Guid club)
{
    private readonly MatchIncome income = match.Incomes[club];
    private readonly (TeamData Team, SideLog Log) side =
        club == match.Home.Club.ID ? (match.Home, match.Log.Home) : (match.Away, match.Log.Away);
    private readonly bool isWon = match.Winner.Club.ID == club;

    /// <summary>Once; asked again it does nothing.</summary>
    public void Book(DateTime time)
    {
        if (income.IsBooked) return;
        income.IsBooked = true;
        Pay(time);
        if (isWon) Fame.Add(work, club, Balance.Squads.Fame.FameAddForClubWin);
        work.Attempt($"What match {match.ID} does to the players of club {club}", () => Mark(work.Get<SquadData>(club), time));
        work.Tell(new LeagueMatchPlayed(club, match));
    }

    private void Mark(SquadData squad, DateTime time)
    {
        Condition.Settle(squad, time);
        Count(squad);
        Hurt(squad, time);
        foreach (var player in squad.Players) Feel(player);
    }

    private void Pay(DateTime time)
    {
        // His record may be lost. The others play on against his club.
        if (work.ManagerOf(club) is not { } manager) return;
        var (purse, reward) = (new Purse(work, manager) { Time = time }, income.Reward);
        purse.Receive(Income.TicketSale, new Goods { Cash = income.Tickets });
        purse.Receive(Income.CompetitivePrize, new Goods
        {
            Cash = income.Prize, Tokens = reward.Tokens, HealthPacks = reward.HealthPack, MoralePacks = reward.MoralePack, RestPacks = reward.RestPack,
        });
        purse.Charge(Expense.PlayerWage, new Goods { Cash = income.Wages });
        purse.Charge(Expense.WinBonus, new Goods { Cash = income.WinBonus });
    }

    private void Count(SquadData squad)
    {
        foreach (var (id, effort) in side.Log.Players.Zip(side.Log.Effort))
            if (squad.GetPlayerData(id) is { } player) player.Condition = Math.Max(player.Condition - effort, 0);
        var season = work.GetOrAdd<SeasonFigures>(club);
        season.Open(match.Competition, squad);
        season.Count(squad, side.Log, PlayerFigures.Count(match.Log), match.ManOfMatch);
    }

    /// <summary>The rules allow four injured players; a fifth gets away with a fright.</summary>
    private void Hurt(SquadData squad, DateTime time)
    {
        var random = work.NewRandom();
        foreach (var id in match.Log.GetInjured(side.Log))
        {
            var injured = squad.Players.Count(static player => player.InjuryID != 0);
            if (squad.GetPlayerData(id) is not { } player || injured >= ValidationUtil.MAX_INJURE_PLAYER) continue;
            var days = 1 + (int)(LongestInjury * Math.Pow(random.NextDouble(), 2));
            (player.InjuryID, player.RecoveryRemain) = (random.Next(Injuries) + 1, days);
            (player.injuryDate, player.injuryRecoveryDate) = (time, time.AddDays(days));
        }
    }

    private void Feel(PlayerData player)
    {
        var change = MoraleCalm * (Balance.Matches.UsualMorale - player.Morale) + (isWon ? MoraleOfResult + income.BonusLevel : -MoraleOfResult);
        if (side.Team.MatchRating.TryGetValue(player.ID, out var rating)) change += MoralePerRating * (rating - GoodRating);
        player.Morale = Math.Clamp(player.Morale + (int)Math.Round(change), 0, 100);
    }
}
