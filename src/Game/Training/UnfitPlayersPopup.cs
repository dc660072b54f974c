using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Training.Physio;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Training;

/// <summary>Players who aren't in shape for what comes next. Packs bring them into it, or the manager goes another way.</summary>
public abstract class UnfitPlayersPopup : BasePopup, IShowsModel
{
    private readonly Treatment treatment;
    private readonly string treat;
    private readonly Label text = new() { Style = Lettering.Body, Wraps = true };
    private readonly PlayerTable table;
    private readonly TextButton otherWayButton;
    private readonly TextButton treatButton;

    private protected UnfitPlayersPopup(Treatment treatment, string title, string treat, string otherWay)
    {
        (this.treatment, this.treat) = (treatment, treat);
        table = new PlayerTable(Columns.Place, Columns.Number, Columns.Name, Columns.Role, Columns.Quality, treatment.State)
        {
            MostRows = 6, RowClicked = PlayerViewPopup.Open, WhenEmpty = new EmptyNote(Localize("you_are_all_set"), picture: "good"),
        };
        treatment.Sort(table);
        Frame = new PopupFrame(title, width: 1200)
        {
            Padding = new(0),
            Body = [new Column(padding: new(36, 24)) { Children = [text] }, table],
            Foot =
            [
                new Gap(), otherWayButton = new TextButton(otherWay, () => Leave(GoOtherWay)) { Weight = ButtonWeight.Outlined },
                treatButton = new TextButton(click: Treat) { Cost = new Amount(treatment.Pack) },
            ],
        };
    }

    /// <summary>Those who are still unfit.</summary>
    protected abstract IReadOnlyList<PlayerData> Players { get; }

    protected abstract string Text { get; }

    protected virtual bool IsOtherWayOpen => true;

    private Dictionary<Guid, int> Packs => Players.ToDictionary(static player => player.ID, treatment.GetNeeded);

    /// <summary>He may have helped some of them on their cards.</summary>
    public void ShowModel()
    {
        table.Items = Players;
        var isAnybodyUnfit = table.Items.Count > 0;
        text.Text = isAnybodyUnfit ? Text : "";
        (otherWayButton.Active, otherWayButton.Interactable) = (isAnybodyUnfit, IsOtherWayOpen);
        (treatButton.Text, treatButton.Weight) = isAnybodyUnfit ? (treat, ButtonWeight.Gold) : (Localize("proceed"), ButtonWeight.Main);
        (treatButton.Cost!.Active, treatButton.Cost.Number) = (isAnybodyUnfit, Packs.Values.Sum());
    }

    /// <summary>Everybody is in shape.</summary>
    protected abstract void GoOn();

    protected abstract void GoOtherWay();

    private void Treat()
    {
        if (Players.Count == 0) Leave(GoOn);
        else treatment.Use(Packs, () => Leave(GoOn));
    }

    /// <summary>The manager may have closed it before the server's answer.</summary>
    private void Leave(Action then)
    {
        if (!IsOpen) return;
        Dismiss();
        then();
    }
}
