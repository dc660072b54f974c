namespace Quendrix.Model.Squad;

/// <summary>A tactic the manager decides on, with its options by name.</summary>
public class NewTacticData
{
    public Guid id;
    public string Name = "";
    public Dictionary<string, NewSquadTacticChoice> Choice = [];
}
