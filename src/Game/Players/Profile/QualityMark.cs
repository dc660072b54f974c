using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Profile;

/// <summary>How good a player is for the manager's league, in stars and figures. It tells what lacks to the next star.</summary>
internal sealed class QualityMark : Row, IExplained
{
    /// <summary>Of five; where there are more, they overlap and leave the name its room.</summary>
    private const float StarsWidth = 198;

    private readonly Stars stars = new(36) { Width = StarsWidth };
    private readonly Label figures = new() { Style = Lettering.Medium with { Color = Ink.White } };
    private float percent;

    public QualityMark() : base(20) => Children = [stars, figures];

    /// <summary>Long names beside it get smaller letters first.</summary>
    protected override bool CanBeNarrower => false;

    public void Show(PlayerViewData player)
    {
        percent = player.CAScore;
        stars.Value = player.CAStar;
        figures.Text = $"{percent:0}% ({player.CARating:0.#})";
    }

    public Element Explain()
    {
        var lack = DataManager.Instance.Quality.CalculatePercentToNextStar(stars.Value, percent);
        return HintBubble.Text(lack > 0 ? Localize("quality_description", $"{percent:0}", MathF.Ceiling(lack)) : Localize("hint_quality"));
    }
}
