using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Players;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Bonuses;

/// <summary>
/// One bonus and how far the next percent is. A press turns the card over: there stands what it does and what furthers it.
/// </summary>
internal sealed class BonusContentSwitch : Button
{
    private const float FillSeconds = 1;
    private const int Drills = 4;

    private readonly Meter bar = new(26) { Width = 260 };
    private readonly float progress;
    private readonly Column content1, content2;

    public BonusContentSwitch(string name, TrainingBonusLevelData bonus)
    {
        (Name, progress) = (name, bonus.PercentXP / 100);
        Look = new PanelLook { Fill = Surface.Card, Radius = 24, Shadow = Surface.CardShadow };
        var key = $"bonus_{name}".ToLowerInvariant();
        (content1, content2) = (Add(MakeFront(key, bonus)), Add(MakeBack(key, name)));
        content2.Active = false;
        Clicked.Add(TurnAlone);
    }

    protected override void OnShown()
    {
        base.OnShown();
        Animate(FillSeconds, share => bar.Value = progress * share, EaseType.linear, property: nameof(progress));
    }

    /// <summary>Of all cards one at a time shows its back.</summary>
    private void TurnAlone()
    {
        foreach (var other in Parent!.Children.OfType<BonusContentSwitch>().Where(other => other != this && other.content2.Active)) other.Turn();
        Turn();
    }

    private void Turn() => CardFlip.Flip(this, content1, content2);

    private static Column MakeSide(params Element[] contents) =>
        new(20, new Insets(32, 36), Align.Start, Align.Center) { Place = Place.Fill, Children = contents };

    private static Label MakeTitle(string key) =>
        new() { Text = Localize(key), Style = Lettering.Title, SmallestSize = Lettering.Smallest };

    private static Label MakeText(string text) =>
        new() { Text = text, Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true, TextAlign = Align.Center };

    /// <summary>Says that there is more, and that a press shows it.</summary>
    private static Row MakeTurn(string key) => new(10)
    {
        Children =
        [
            new Image { Width = 26, Height = 26, SpriteName = "refresh", Tint = Ink.Green },
            new Label { Text = Localize(key), Style = Lettering.Medium with { Color = Ink.Green } },
        ],
    };

    /// <summary>The drills that train several of its skills, the best first.</summary>
    private static Column MakeBack(string key, string name)
    {
        var skills = TrainingRules.Bonuses[name];
        var drills = Drill.All.OrderByDescending(drill => drill.Attributes.Count(skills.Contains)).Take(Drills);
        return MakeSide(MakeTitle(key), MakeText(Localize("bonus_skills")),
            new Column(8, horizontal: Align.Center)
            {
                Children = [.. skills.Select(static skill => new Label { Text = SkillText.Of(skill), Style = Lettering.Strong with { Color = Ink.Green } })],
            },
            new Gap(), MakeText(Localize("bonus_drills")), new Column(14)
            {
                Width = 270, Children = [.. drills.Select(MakeDrill)],
            }, new Gap(), MakeTurn("back"));
    }

    private static Row MakeDrill(Drill drill) => new(16)
    {
        Children =
        [
            new DrillPicture(64, drill),
            new Label
            {
                Text = Localize(drill.Name), Style = Lettering.Medium, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2, Width = 0, Grow = 1,
            },
        ],
    };

    private Column MakeFront(string key, TrainingBonusLevelData bonus) => MakeSide(
        new Image { Width = 190, Height = 190, SpriteName = key }, MakeTitle(key), new Label
        {
            Text = $"+{bonus.Bonus}%", Style = Lettering.Hero with { LineHeight = 1 },
        },
        new Column(align: Align.Start) { Height = 84, Children = [MakeText(Localize($"{key}_text"))] }, new Gap(), bar,
        new Label
        {
            Text = bonus.RequireXP > 0 ? Localize("bonus_next", bonus.Bonus + 1) : Localize("bonus_top"), Style = Lettering.Note,
            SmallestSize = Lettering.Smallest,
        },
        new Gap(), MakeTurn("bonus_how"));
}
