using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using static Quendrix.Server.Balance.Money;

namespace Quendrix.Server.Live;

/// <summary>What a match brings a club and what it costs. Money is in thousands.</summary>
/// <param name="Reward">What the manager is shown: prize and tickets, without the costs.</param>
public sealed record MatchIncome(MatchReward Reward, decimal Prize, decimal Tickets, decimal Wages, decimal WinBonus)
{
    /// <summary>It was paid, and the players have felt the match.</summary>
    public bool IsBooked { get; set; }

    /// <summary>The manager has seen the match.</summary>
    public bool IsWatched { get; set; }

    internal static MatchIncome Of(PlayedMatch match, ClubData club, SquadData squad)
    {
        var (isHome, isWon) = (match.Home.Club.ID == club.ID, match.Winner.Club.ID == club.ID);
        var baseMoney = BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(club.ClubLevel);
        var gate = isHome ? Gate.Open(club, squad.ClubFame) : default;
        var prize = (decimal)baseMoney * Balance.Money.MatchReward;
        var reward = new MatchReward
        {
            ID = match.ID,
            ClubID = club.ID,
            Money = prize + gate.Tickets,
            RestPack = MatchRestPacks,
            MoralePack = isWon ? 0 : DefeatMoralePacks,
            TokenForPlayedMatch = MatchTokens,
            TokenForHomeTeam = isHome ? HomeTokens : 0,
            TokenForWinMatch = isWon ? WinTokens : 0,
            Fans = gate.Fans,
            ActualFans = gate.Wanted,
        };
        var winBonus = isWon ? BaseMoney.GetWinBonusValue(baseMoney, WinBonusModifier, club.WinBonus.GetValueOrDefault(match.Type)) : 0;
        return new MatchIncome(reward, prize, gate.Tickets, squad.Players.Sum(static player => player.Wage), winBonus);
    }
}
