using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Training.Choosing;

/// <summary>Whether a player is to train. Whoever is injured can't.</summary>
internal sealed class PlayerTick : Button
{
    private readonly TrainingSelectPlayerContent page;
    private readonly Tick tick = new() { Place = Place.Center(40, 40) };
    private PlayerData? player;

    public PlayerTick(TrainingSelectPlayerContent page)
    {
        this.page = page;
        (Sound, Radius) = ("toggle", 14);
        // Easy to hit: beside it the row opens the player's card.
        Size = new(84, 68);
        Add(tick);
        Clicked.Add(() => page.Turn(player!));
    }

    public void Show(PlayerData player)
    {
        this.player = player;
        Name = $"tick {player.ShirtNumber}";
        Active = TrainingSelectPlayerContent.CanTrain(player);
        tick.IsOn = page.IsTicked(player);
    }
}
