using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Server.Cup;

/// <summary>A club in a cup.</summary>
public sealed class CupClub
{
    public Guid ID { get; set; }

    /// <summary>One of the computer's, which only comes to play cups; null for a manager's.</summary>
    public ClubData? Guest { get; set; }

    /// <summary>Those of a guest are laid out for the whole cup.</summary>
    public List<CupGame> Games { get; set; } = [];

    /// <summary>Those that are laid out for later stay behind it.</summary>
    public void Add(CupGame game) => Games.Insert(Games.Count(known => known.Time <= game.Time), game);

    /// <summary>As it stood at that time.</summary>
    public ClubPoints GetPoints(DateTime time)
    {
        var played = Games.FindAll(game => game.Time <= time);
        var won = played.Count(static game => game.IsWon);
        return new ClubPoints
        {
            MP = played.Count, W = won, L = played.Count - won, P = Balance.Cups.PointsForWin * won, Run = played.Sum(static game => game.Runs),
        };
    }
}
