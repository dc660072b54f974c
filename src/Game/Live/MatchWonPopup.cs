using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Reports;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Live;

/// <summary>Celebrates a match that the club has won, before its report tells how.</summary>
public sealed class MatchWonPopup : BasePopup
{
    private readonly Action<bool> closed;
    private readonly EmblemImage emblem = new() { Place = Place.Center(230, 230), IsOwn = true };
    private readonly Rays lights = new() { Place = Place.Center(460, 460), IsOn = true };
    private readonly Confetti confetti = new();

    /// <param name="closed">Told whether the player wants to read the report. Else a match begins, or something leads him elsewhere.</param>
    public MatchWonPopup(CompetitiveType competition, MatchReportData report, Action<bool> closed)
    {
        this.closed = closed;
        Frame = new PopupFrame(Localize(competition.ToString()), width: 900)
        {
            Body =
            [
                new Element { Height = 280, Children = [lights, emblem] },
                new Label { Text = Localize("match_victory"), Style = Lettering.Hero with { Color = Ink.Green }, TextAlign = Align.Center },
                new Label { Text = report.WonByText(), Style = Lettering.Title, TextAlign = Align.Center, SmallestSize = Lettering.Smallest },
            ],
            Foot = [new Gap(), new TextButton(Localize("report_title"), Dismiss)],
        };
        Content.Add(confetti);
    }

    public override void Activate()
    {
        base.Activate();
        confetti.PlayOnce();
        SoundManager.Instance.Play("congrat");
        Animate(0.5f, progress => emblem.Scale = new(1 + 0.4f * MathF.Sin(progress * MathF.PI) * (1 - progress)));
    }

    public override void Deactivate()
    {
        base.Deactivate();
        closed(IsDismissed);
    }
}
