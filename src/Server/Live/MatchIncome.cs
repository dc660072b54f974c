using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using static Quendrix.Server.Balance.Money;

namespace Quendrix.Server.Live;

/// <summary>What a match brings a club and what it costs. Money is in thousands.</summary>
/// <param name="Reward">What the manager is shown.</param>
public sealed record MatchIncome(MatchReward Reward, decimal Prize, decimal Tickets, decimal Wages, decimal WinBonus)
{
    /// <summary>What the players were promised for a win, from 0 to 4. They are the happier for it.</summary>
    public int BonusLevel { get; init; }

    /// <summary>It was paid, and the players have felt the match.</summary>
    public bool IsBooked { get; set; }

    /// <summary>The manager has seen the match.</summary>
    public bool IsWatched { get; set; }

    internal static MatchIncome Of(PlayedMatch match, ClubData club, SquadData squad)
    {
        var (isHome, isWon) = (match.Home.Club.ID == club.ID, match.Winner.Club.ID == club.ID);
        var baseMoney = BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(club.ClubLevel);
        var gate = isHome ? Gate.Open(club, squad.ClubFame, club.TicketPrice[match.Type]) : default;
        var bonus = isWon ? club.WinBonus[match.Type] : 0;
        var winBonus = BaseMoney.GetWinBonusValue(baseMoney, WinBonusModifier, bonus);
        var wages = squad.Players.Sum(static player => player.Wage);
        var prize = (decimal)baseMoney * Balance.Money.MatchReward * (isWon ? MatchMoney.OfWin : MatchMoney.OfDefeat);
        var reward = new MatchReward
        {
            ID = match.ID,
            ClubID = club.ID,
            Money = prize + gate.Tickets,
            Costs = wages + winBonus,
            RestPack = MatchRestPacks,
            MoralePack = isWon ? 0 : DefeatMoralePacks,
            TokenForPlayedMatch = MatchTokens,
            TokenForHomeTeam = isHome ? HomeTokens : 0,
            TokenForWinMatch = isWon ? WinTokens : 0,
            Fans = gate.Fans,
            ActualFans = gate.Wanted,
        };
        return new MatchIncome(reward, prize, gate.Tickets, wages, winBonus) { BonusLevel = bonus };
    }
}
