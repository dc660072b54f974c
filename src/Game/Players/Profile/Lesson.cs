using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Profile;

/// <summary>What a player is now, and below it what he can become or how far he is.</summary>
internal sealed class Lesson : Panel
{
    public Lesson(string name, Element picture, string now)
    {
        Name = name;
        (Width, Grow) = (0, 1);
        (Fill, Radius) = (Surface.Head, 18);
        Flow = new ColumnFlow { Spacing = 12, Padding = new Insets(28, 18) };
        Add(new Row(18)
        {
            Height = 64,
            Children =
            [
                picture,
                new Column
                {
                    Grow = 1,
                    Children =
                    [
                        new Label { Text = Localize(name), Style = Lettering.Note },
                        new Label { Text = now, Style = Lettering.Strong, SmallestSize = Lettering.Smallest },
                    ],
                },
            ],
        });
    }

    /// <summary>Only where he can begin something new.</summary>
    public TextButton? StartButton { get; private set; }

    public void Say(string text) => Add(new Label { Text = text, Style = Lettering.Note, Wraps = true });

    /// <param name="choice">What to choose from, if there is more than one.</param>
    /// <param name="canStart">He isn't learning something else.</param>
    public void Offer(string text, Element? choice, bool canStart, Action start)
    {
        Say(text);
        if (!canStart)
        {
            Say(Localize("error_learns_already"));
            return;
        }
        if (choice is not null) Add(choice);
        Add(new Gap());
        Add(StartButton = new TextButton(Localize("start_learning"), start));
    }

    public void ShowProgress(string goal, int progress, int full, bool runs, bool canGoOn, Action turn)
    {
        var percent = full > 0 ? progress * 100 / full : 0;
        Say(Localize(runs ? "learning" : "learning_paused", goal));
        Add(new Row(18)
        {
            Children =
            [
                new Meter { Grow = 1, Value = percent / 100f, Grey = !runs },
                new Label { Text = $"{percent}%", Style = Lettering.Strong },
            ],
        });
        Say(Localize(runs || canGoOn ? "tooltip_training" : "error_learns_already"));
        Add(new Gap());
        Add(new TextButton(Localize(runs ? "pause" : "resume"), turn) { Weight = ButtonWeight.Outlined, Interactable = runs || canGoOn });
    }
}
