using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>How far the player has come, and the way out for whoever knows the game.</summary>
internal sealed class TutorialProgressBar : Panel
{
    private static readonly string[] Titles = ["start", "team", "Cup", "finish"];

    private static readonly Place Usual = Place.TopRight(32, 128, float.NaN, 84);
    private static readonly Place Aside = Place.BottomLeft(32, 28, float.NaN, 84);

    private readonly Row steps = new(14);
    private readonly TextButton skip;
    private TutorialStep current;

    public TutorialProgressBar(Action skipped)
    {
        Place = Usual;
        (Fill, Radius, Shadow) = (Surface.DarkFoot, 24, Surface.CardShadow);
        Flow = new RowFlow { Spacing = 22, Padding = new Insets(26, 0) };
        Add(steps);
        Add(skip = new TextButton("", skipped) { Name = "skip_tutorial", Weight = ButtonWeight.Glass, Height = 56 });
        Show(TutorialStep.Start);
    }

    /// <summary>Where there is little room, only the current step has its name beside it.</summary>
    public bool IsBrief
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Translate();
        }
    }

    /// <summary>It hides nothing that is to be pressed.</summary>
    public void StepAside(IReadOnlyList<Rect> lit)
    {
        Place = Usual;
        if (lit.Any(WorldRect.Overlaps)) Place = Aside;
    }

    public void Show(TutorialStep step, bool canBeSkipped = true)
    {
        (current, skip.Active) = (step, canBeSkipped);
        Translate();
    }

    public void Translate()
    {
        skip.Text = Localize("skip_tutorial");
        steps.DestroyChildren();
        foreach (var (i, title) in Titles.Index())
        {
            if (i > 0)
                steps.Add(new Panel { Width = 26, Height = 5, Radius = 3, Fill = i <= (int)current ? Surface.Green : Surface.Glass });
            var mark = steps.Add(MakeMark(i));
            if (i == (int)current) mark.Animate(0.4f, progress => mark.Scale = new Vector2(0.5f + 0.5f * progress), EaseType.easeOutBack);
            if (IsBrief && i != (int)current) continue;
            var color = i == (int)current ? Ink.Gold : i < (int)current ? Ink.White : Ink.Mint;
            steps.Add(new Label { Text = Localize(title).ToUpperInvariant(), Style = Lettering.Small with { Color = color, Weight = FontWeight.Bold } });
        }
    }

    private Panel MakeMark(int step) => new()
    {
        Width = 40, Height = 40, Radius = 20, Fill = step < (int)current ? Surface.Green : step == (int)current ? Ink.Gold : Surface.Glass,
        Children =
        [
            step < (int)current
                ? new Image { SpriteName = "check", Place = Place.Center(26, 26) }
                : new Label
                {
                    Place = Place.Center(float.NaN, float.NaN), Text = $"{step + 1}",
                    Style = Lettering.Small with { Weight = FontWeight.Bold, Color = step == (int)current ? Ink.Dark : Ink.Mint },
                },
        ],
    };
}
