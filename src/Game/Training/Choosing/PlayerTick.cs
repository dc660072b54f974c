using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Training.Choosing;

/// <summary>Whether a player is to train. Whoever is injured can't.</summary>
internal sealed class PlayerTick : Panel
{
    private readonly TrainingSelectPlayerContent page;
    private readonly Image tick = new() { Place = Place.Center(28, 28), SpriteName = "check" };

    public PlayerTick(TrainingSelectPlayerContent page)
    {
        this.page = page;
        Size = new(40);
        CatchesPointer = false;
        Add(tick);
    }

    public void Show(PlayerData player)
    {
        Active = TrainingSelectPlayerContent.CanTrain(player);
        tick.Active = page.IsTicked(player);
        Look = tick.Active
            ? new PanelLook { Fill = Surface.Green, Radius = 10 }
            : new PanelLook { Fill = Surface.Head, Radius = 10, BorderColor = Ink.NoStar, BorderWidth = 3 };
    }
}
