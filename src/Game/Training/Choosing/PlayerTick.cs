using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Training.Choosing;

/// <summary>Whether a player is to train. Whoever is injured can't.</summary>
internal sealed class PlayerTick : Button
{
    private static readonly PanelLook On = new() { Fill = Surface.Green, Radius = 10 };
    private static readonly PanelLook Off = new() { Fill = Surface.Head, Radius = 10, BorderColor = Ink.NoStar, BorderWidth = 3 };

    private readonly TrainingSelectPlayerContent page;
    private readonly Panel box = new() { Place = Place.Center(40, 40), CatchesPointer = false };
    private readonly Image tick = new() { Place = Place.Center(28, 28), SpriteName = "check", CatchesPointer = false };
    private PlayerData? player;

    public PlayerTick(TrainingSelectPlayerContent page)
    {
        this.page = page;
        (Sound, Radius) = ("toggle", 14);
        // Easy to hit: beside it the row opens the player's card.
        Size = new(84, 68);
        box.Add(tick);
        Add(box);
        Clicked.Add(() => page.Turn(player!));
    }

    public void Show(PlayerData player)
    {
        this.player = player;
        Name = $"tick {player.ShirtNumber}";
        Active = TrainingSelectPlayerContent.CanTrain(player);
        tick.Active = page.IsTicked(player);
        box.Look = tick.Active ? On : Off;
    }
}
