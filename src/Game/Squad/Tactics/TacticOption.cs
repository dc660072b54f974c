using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Squad.Tactics;

/// <summary>One decision that the manager leaves to his squad, with all its options.</summary>
internal sealed class TacticOption : Card, IShowsModel
{
    private readonly SquadManager squad;
    private readonly NewTacticData tactic;
    private readonly ToggleGroup group = new();
    private readonly Dictionary<string, TacticChoice> choices;

    public TacticOption(SquadManager squad, NewTacticData tactic)
    {
        (this.squad, this.tactic) = (squad, tactic);
        choices = tactic.Choice.Keys.ToDictionary(static option => option, Create);
        Name = tactic.Name;
        Title = SquadContentKey.Title(tactic);
        Padding = new Insets(20, 16);
        Spacing = 8;
        Body = [.. choices.Values];
    }

    /// <summary>A squad that was told nothing has nothing chosen.</summary>
    public void ShowModel()
    {
        if (squad.ManipulateSquadData.NewTactics.TryGetValue(tactic.id, out var chosen))
            choices.GetValueOrDefault(chosen)?.SetSilently(true);
    }

    private TacticChoice Create(string option)
    {
        var choice = new TacticChoice(SquadContentKey.Label(option), SquadContentKey.Info(tactic, option)) { Group = group };
        choice.Changed.Add(isOn =>
        {
            if (isOn) Choose(option);
        });
        return choice;
    }

    private void Choose(string option)
    {
        squad.ChangeTactic(tactic.id, option);
        UserManager.Instance.TellChange();
    }
}
