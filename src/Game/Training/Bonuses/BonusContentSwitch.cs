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

/// <summary>One bonus and how far the next percent is. A press turns the card over: there stands what it does and what furthers it.</summary>
internal sealed class BonusContentSwitch : Button
{
    private const float FillSeconds = 1;

    private readonly Meter bar = new(26) { Width = 260 };
    private readonly float progress;

    public BonusContentSwitch(string name, TrainingBonusLevelData bonus)
    {
        (Name, progress) = (name, bonus.PercentXP / 100);
        Look = new PanelLook { Fill = Surface.Card, Radius = 24, Shadow = Surface.CardShadow };
        var key = $"bonus_{name}".ToLowerInvariant();
        var (content1, content2) = (Add(MakeFront(key, bonus)), Add(MakeBack(key, name)));
        content2.Active = false;
        Clicked.Add(() => CardFlip.Flip(this, content1, content2));
    }

    protected override void OnShown()
    {
        base.OnShown();
        Animate(FillSeconds, share => bar.Value = progress * share, EaseType.linear, property: nameof(progress));
    }

    private static Column MakeSide(params Element[] contents) =>
        new(24, new Insets(32, 44), Align.Center, Align.Center) { Place = Place.Fill, Children = contents };

    private static Label MakeTitle(string key) => new() { Text = Localize(key), Style = Lettering.Title, SmallestSize = Lettering.Smallest };

    private static Label MakeText(string text) => new() { Text = text, Style = Lettering.Body, Wraps = true, TextAlign = Align.Center };

    private static Column MakeBack(string key, string name) => MakeSide(MakeTitle(key), MakeText(Localize("bonus_skills")),
        new Column(12, horizontal: Align.Center) { Children = [.. TrainingRules.Bonuses[name].Select(static skill => new Label { Text = SkillText.Of(skill), Style = Lettering.Strong with { Color = Ink.Green } })] });

    private Column MakeFront(string key, TrainingBonusLevelData bonus) => MakeSide(
        new Image { Width = 220, Height = 220, SpriteName = key }, MakeTitle(key), new Label { Text = $"{bonus.Bonus}%", Style = Lettering.Hero with { LineHeight = 1 } },
        new Column(align: Align.Center) { Height = 84, Children = [MakeText(Localize($"{key}_text"))] }, bar,
        new Label { Text = bonus.RequireXP > 0 ? Localize("bonus_next", bonus.Bonus + 1) : Localize("bonus_top"), Style = Lettering.Note, SmallestSize = Lettering.Smallest });
}
