using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Profile;

/// <summary>All fifteen skills in three tables, each with what it makes of the player.</summary>
internal sealed class PlayerViewSkillContent : Row, IShowsModel
{
    private readonly ShownPlayer player;

    public PlayerViewSkillContent(ShownPlayer player) : base(28, new Insets(36, 28), vertical: Align.Stretch) => this.player = player;

    public void ShowModel()
    {
        var view = player.View;
        this.DestroyChildren();
        Add(Table("batting", view.BattingCAScore, view.BattingCARating,
            ("Batting", view.Batting), ("Dexterity", view.Dexterity), ("DecisionMaking", view.DecisionMaking), ("Anticipation", view.Anticipation),
            ("BattingCreativity", view.BattingCreativity)));
        Add(Table("bowling", view.BowlingCAScore, view.BowlingCARating,
            ("Bowling", view.Bowling), ("Strength", view.Strength), ("Speed", view.Speed), ("Stamina", view.Stamina),
            ("BowlCreativity", view.BowlCreativity)));
        Add(Table("fielding", view.FieldingCAScore, view.FieldingCARating,
            ("Catching", view.Catching), ("Diving", view.Diving), ("Throwing", view.Throwing), ("Reaction", view.Reaction),
                ("Communication", view.Communication)));
    }

    private static Panel Table(string name, float score, float rating, params ReadOnlySpan<(string Skill, float Percent)> rows)
    {
        var table = new Panel
        {
            Width = 0, Grow = 1, Fill = Surface.Head, Radius = 18, Flow = new ColumnFlow { Spacing = 10, Padding = new Insets(24, 20) },
            Children = [Line(Localize(name), $"{score:0}% ({rating:0.0})", Lettering.Strong)],
        };
        foreach (var (skill, percent) in rows)
        {
            table.Add(Line(SkillText.Of(skill), $"{percent:0.00}%", Lettering.Body));
            table.Add(new Meter(8) { Value = percent / 100 });
        }
        return table;
    }

    private static Row Line(string name, string value, TextStyle style) => new(12)
    {
        Children = [new Label { Text = name, Style = style, SmallestSize = Lettering.Smallest, Grow = 1 }, new Label { Text = value, Style = style }],
    };
}
