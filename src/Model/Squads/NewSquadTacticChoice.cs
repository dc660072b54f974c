namespace Quendrix.Model.Squads;

public class NewSquadTacticChoice
{
    public Dictionary<string, double> Boost = [];
}
