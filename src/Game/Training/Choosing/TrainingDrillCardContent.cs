using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Players;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Choosing;

/// <summary>A drill to drag into a slot. A press turns its card over: there stands what it is about.</summary>
internal sealed class TrainingDrillCardContent : CarrySpot
{
    private readonly Column front, back;

    public TrainingDrillCardContent(Drill drill)
    {
        Name = drill.Name;
        Look = ButtonWeight.Outlined.Look with { BorderColor = DrillPicture.ColorOf(drill.Type), Radius = 20 };
        Spot = new DrillSpot(drill, null);
        (front, back) = (Add(MakeFront(drill)), Add(MakeBack(drill)));
        back.Active = false;
        Clicked.Add(() => CardFlip.Flip(this, front, back));
    }

    /// <summary>Next time it is seen from the front.</summary>
    protected override void OnHidden()
    {
        CompleteTweens();
        (front.Active, back.Active) = (true, false);
        base.OnHidden();
    }

    private static Column MakeFront(Drill drill) => new(12, new Insets(14, 20), horizontal: Align.Center)
    {
        Place = Place.Fill,
        Children =
        [
            new DrillPicture(150, drill),
            MakeName(drill),
            new IntensityMark { Value = drill.Intensity },
            MakeAttributes(drill, Lettering.Body, grow: 1),
            new Label { Text = Localize("condition_cost", drill.Cost), Style = Lettering.Note, SmallestSize = Lettering.Smallest },
        ],
    };

    private static Column MakeBack(Drill drill) => new(14, new Insets(18, 20), horizontal: Align.Center)
    {
        Place = Place.Fill,
        Children =
        [
            MakeName(drill),
            new Label { Text = Localize(NameOf(drill.Intensity)), Style = Lettering.Strong with { Color = Ink.Green } },
            new Label { Text = $"{Localize("level")}: {Localize("amateur")}", Style = Lettering.Note, SmallestSize = Lettering.Smallest },
            new Label
            {
                Text = Localize(drill.Description), Style = Lettering.Body, Wraps = true, TextAlign = Align.Center, SmallestSize = Lettering.Smallest, Grow = 1,
            },
            MakeAttributes(drill, Lettering.Note),
        ],
    };

    private static Label MakeAttributes(Drill drill, TextStyle style, float grow = 0) => new()
    {
        Text = string.Join(", ", drill.Attributes.Select(SkillText.Of)), Style = style with { Color = Ink.Soft },
        Wraps = true, TextAlign = Align.Center, SmallestSize = Lettering.Smallest, Grow = grow,
    };

    private static Label MakeName(Drill drill) =>
        new()
        {
            Text = Localize(drill.Name), Style = Lettering.Strong, Wraps = true, MaxLines = 2, TextAlign = Align.Center,
            SmallestSize = Lettering.Smallest,
        };

    private static string NameOf(Intensity intensity) => intensity switch
    {
        Intensity.VeryLight => "very_light",
        Intensity.VeryHeavy => "very_heavy",
        _ => intensity.ToString().ToLowerInvariant(),
    };
}
