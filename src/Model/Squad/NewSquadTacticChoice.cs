namespace Quendrix.Model.Squad;

public class NewSquadTacticChoice
{
    public Dictionary<string, double> Boost = [];
}
