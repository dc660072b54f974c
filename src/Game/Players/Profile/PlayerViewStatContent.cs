using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Profile;

/// <summary>What a player has done in the league. The other competitions don't count such things yet, and stay grey.</summary>
internal sealed class PlayerViewStatContent : Row, IShowsModel
{
    private static readonly string[] Names =
        ["man_of_the_match", "matches_played", "runs", "centuries", "wickets", "form", "club_runs", "club_matches"];

    private readonly ShownPlayer player;

    public PlayerViewStatContent(ShownPlayer player) : base(28, new Insets(36, 28), vertical: Align.Stretch) => this.player = player;

    public void ShowModel()
    {
        var stats = player.View.Stats;
        this.DestroyChildren();
        Add(Group("League", $"{stats.MVPs}", $"{stats.MatchesPlayed}", $"{stats.Runs}", $"{stats.Centuries}", $"{stats.WicketsDowned}",
            string.IsNullOrEmpty(stats.Form) ? "–" : stats.Form, $"{stats.TotalRuns}", $"{stats.TotalMatchesPlayed}"));
        Add(Group("ChampionLeague"));
        Add(Group("Cup"));
    }

    private static Panel Group(string competition, params IReadOnlyList<string> values)
    {
        var group = new Panel
        {
            Width = 0, Grow = 1, Fill = Surface.Head, Radius = 18, Opacity = values.Count > 0 ? 1 : 0.5f,
            Flow = new ColumnFlow { Spacing = 2, Padding = new Insets(24, 16) },
            Children = [new Label { Text = Localize(competition), Style = Lettering.Strong, SmallestSize = Lettering.Smallest }],
        };
        for (var i = 0; i < Names.Length; i++) group.Add(Line(Localize(Names[i]), values.ElementAtOrDefault(i) ?? "–"));
        return group;
    }

    private static Row Line(string name, string value) => new(12)
    {
        Children =
        [
            new Label { Text = name, Style = Lettering.Body, SmallestSize = Lettering.Smallest, Grow = 1 },
            new Label { Text = value, Style = Lettering.Medium },
        ],
    };
}
