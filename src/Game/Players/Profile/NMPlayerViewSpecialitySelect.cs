using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Profile;

/// <summary>The six specialities, of which a player can learn those that suit his role.</summary>
internal sealed class NMPlayerViewSpecialitySelect : Column
{
    private const int PerRow = 2;

    private readonly ToggleGroup toggleGroup = new();
    private readonly List<SpecialityToggle> specialityToggles = [];

    public NMPlayerViewSpecialitySelect(ROLES role) : base(10)
    {
        foreach (var pair in CricketSpeciality.All.Chunk(PerRow))
        {
            var row = Add(new Row(10));
            foreach (var (_, _, spec) in pair)
            {
                var toggle = new SpecialityToggle(spec, SpecialityText.Of(spec)) { Group = toggleGroup, Interactable = SpecialityRules.Suits(role, spec) };
                specialityToggles.Add(row.Add(toggle));
            }
        }
    }

    /// <summary>Null while nothing is chosen.</summary>
    public SPEC? GetSelectedSpeciality => specialityToggles.Find(static toggle => toggle.IsOn)?.Spec;

    /// <summary>The button can be pressed once something is chosen.</summary>
    public void Follow(TextButton button)
    {
        button.Interactable = false;
        foreach (var toggle in specialityToggles) toggle.Changed.Add(_ => button.Interactable = GetSelectedSpeciality is not null);
    }
}
