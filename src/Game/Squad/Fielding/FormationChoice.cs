using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Squad.Fielding;

/// <summary>Which of a squad's two formations is shown.</summary>
public sealed class FormationChoice : Segments
{
    private const int Regular = 0;
    private const int PowerPlay = 1;

    public FormationChoice() : base(Localize("regular_play"), Localize("powerplay")) => Sound = "toggle";

    /// <summary>Setting it tells nobody, unlike a choice of the player.</summary>
    public bool IsPowerPlay
    {
        get => Chosen == PowerPlay;
        set => SetSilently(value ? PowerPlay : Regular);
    }
}
