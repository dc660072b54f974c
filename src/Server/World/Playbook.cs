using Quendrix.Model.Squad;
using Quendrix.Server.Balance;

namespace Quendrix.Server.World;

/// <summary>The tactics of a computer's club: what suits its players, and what its manager likes. He never goes to extremes.</summary>
internal sealed class Playbook(Neighbour neighbour, SquadData squad)
{
    /// <summary>How much the players count beside his taste.</summary>
    private const double Sense = 8;

    public Dictionary<Guid, string> Write() => new(Tactics.Usual)
    {
        [Tactics.Batting] = Choose("Strength", "Dexterity"),
        [Tactics.Bowling] = Choose("BowlCreativity", "DecisionMaking"),
        [Tactics.Fielding] = neighbour.NewRandom("fielding").Pick(["Running", "Normal", "Defensive"]),
    };

    /// <param name="attack">The skill that daring needs.</param>
    /// <param name="patience">The one that helps without it.</param>
    private string Choose(string attack, string patience)
    {
        var taste = 2 * neighbour.Trait(attack) - 1;
        return (taste + Sense * Math.Log(Sum(attack) / Sum(patience))) switch
        {
            > 0.5 => "Offensive",
            < -0.5 => "Defensive",
            _ => "Normal",
        };
    }

    private double Sum(string skill) => squad.LineUpPlayers.Sum(player => player.Attributes[skill]);
}
