using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Cup.Play;

/// <summary>One of the two clubs while the opponent is drawn.</summary>
internal sealed class CupSide : Column
{
    private readonly Label clubName = new() { Style = Lettering.Title, TextAlign = Align.Center, SmallestSize = 22, Height = 48 };
    private readonly Label percent = new() { Style = Lettering.Strong, TextAlign = Align.Center, Height = 38 };
    private readonly QualityStarGroup stars = new(32) { Opacity = 0 };

    public CupSide(Element emblem) : base(10, horizontal: Align.Center)
    {
        (Width, Grow) = (0, 1);
        Children = [emblem, new Row(align: Align.Center) { Children = [clubName] }, stars, percent];
    }

    public string ClubName
    {
        set => clubName.Text = value;
    }

    /// <summary>How strong the club is, in percent of what its league takes.</summary>
    public void ShowStrength(float value)
    {
        percent.Text = $"{MathF.Round(value)}%";
        stars.SetQuality(DataManager.Instance.Quality.GetCAFromPercent(value));
        stars.Opacity = 1;
    }
}
