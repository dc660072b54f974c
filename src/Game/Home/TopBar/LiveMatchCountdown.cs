using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Panels;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Home.TopBar;

/// <summary>The last seconds before a match. Nothing else can be done then, and popups are closed at the end, but for what was begun.</summary>
internal sealed class LiveMatchCountdown : Curtain
{
    private const int AbovePopups = 16;

    private readonly Label title = new() { Style = Lettering.Banner };
    private readonly Label number = new() { Style = Lettering.Hero with { Size = 260, Color = Ink.White, LineHeight = 0.8f } };

    public LiveMatchCountdown()
    {
        Order = AbovePopups;
        Fill = SKColors.Black.WithAlpha(153);
        Active = false;
        Add(new Panel
        {
            Place = Place.Center(800, 480), Fill = Surface.Banner, Radius = 28, Shadow = Surface.PopupShadow,
            Flow = new ColumnFlow { Horizontal = Align.Center, Vertical = Align.Center },
            Children = [title, number],
        });
    }

    public void Start(float seconds)
    {
        // An open list would lie above the countdown, and stay with its popup if the player has begun something there.
        foreach (var choice in Stage!.Nodes(includeHidden: false).OfType<DropDown>().ToList()) choice.Close();
        title.Text = Localize("countdown_to_live_match");
        Active = true;
        StopRoutines();
        Run(CountDown(seconds));
    }

    private IEnumerator<Wait> CountDown(float seconds)
    {
        for (var left = seconds; left > 0;)
        {
            var begun = MathF.Ceiling(left);
            number.Text = $"{begun}";
            yield return Wait.Seconds(left - (begun - 1));
            left = begun - 1;
        }
        Active = false;
        UIManager.inst!.DespawnAllPopup(sparesWork: true);
    }
}
