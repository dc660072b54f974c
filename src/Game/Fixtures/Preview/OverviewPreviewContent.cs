using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Platform;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Squad.Formations;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using SkiaSharp;

namespace Quendrix.Game.Fixtures.Preview;

/// <summary>What speaks for whom, and where everybody stands.</summary>
internal sealed class OverviewPreviewContent : Row
{
    private const float FieldHeight = 330;
    private const float PawnSize = 28;

    /// <summary>Whoever wants to see the regular formations sees them in the next preview too.</summary>
    private const string ShownMode = "match_preview_formations";

    private readonly MatchPreviewData match;
    private readonly (SKColor Home, SKColor Away) colors;
    private readonly FormationField field;

    public OverviewPreviewContent(MatchPreviewData match) : base(spacing: 28, padding: new Insets(36, 28), vertical: Align.Start)
    {
        this.match = match;
        Grow = 1;
        var (home, away) = (match.HomeClub, match.AwayClub);
        var (host, guest) = TeamColors.ChooseForGuests(home.JerseyData, away.JerseyData);
        colors = ((uint)host.ToArgb(), (uint)guest.ToArgb());
        field = new FormationField(colors.Home, colors.Away, PawnSize) { Width = FieldHeight * CricketField.Proportion, Height = FieldHeight };
        var teams = Choice(team => field.ShowingTeam = (PlayerTeam)team, "home_team", "both", "away_team");
        teams.SetSilently((int)PlayerTeam.Both);
        var modes = Choice(ShowFormations, "powerplay", "regular_play");
        modes.SetSilently(Saved.GetNumber(ShownMode));
        Children =
        [
            new PreviewSide(home),
            new Column(14)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    CompareRunRates(home.ClubNetRR, away.ClubNetRR),
                    Share("compare_batting", home.AverageCAFromBatsmans, away.AverageCAFromBatsmans),
                    Share("compare_fielding", home.AverageCAFromFielders, away.AverageCAFromFielders),
                    new Row(24)
                    {
                        Children = [field, new Column(20) { Width = 0, Grow = 1, Children = [modes, teams] }],
                    },
                ],
            },
            new PreviewSide(away),
        ];
        ShowFormations(modes.Chosen);
    }

    private static Preferences Saved => Stage.Current.Services.Preferences;

    private ShareBar Share(string name, float home, float away) => new(Localize(name), home, away, colors.Home, colors.Away);

    /// <summary>They can be below zero, and have no shares: one run an over more is a clear lead.</summary>
    private ShareBar CompareRunRates(float home, float away) => new(
        Localize("compare_run_rate"), 1 / (1 + MathF.Exp(away - home)), colors.Home, colors.Away,
        ($"{home:+0.00;−0.00;0.00}", $"{away:+0.00;−0.00;0.00}"));

    private static Tabs Choice(Action<int> choose, params string[] names) =>
        new(names.Select(static name => Localize(name))) { Height = 56, Radius = 16, Sound = "toggle", Changed = { choose } };

    private void ShowFormations(int mode)
    {
        Saved.Set(ShownMode, mode);
        var (home, away) = (match.HomeClub, match.AwayClub);
        if (mode == 0) field.SetData(home.FormationPowerplay, away.FormationPowerplay);
        else field.SetData(home.FormationRegular, away.FormationRegular);
    }
}
