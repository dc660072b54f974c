using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Training.Physio;

/// <summary>The players whom one kind of packs can help. Each row shows what the packs that are chosen for it would do.</summary>
internal sealed class TreatmentContent : Column, IShowsModel
{
    private readonly Treatment treatment;
    private readonly Dictionary<Guid, int> chosen = [];
    private readonly PlayerTable table;
    private readonly Label neededText = new() { Style = Lettering.Body };
    private readonly TextButton fullyButton;
    private readonly TextButton cancelButton;
    private readonly TextButton hireButton;

    public TreatmentContent(Treatment treatment)
    {
        this.treatment = treatment;
        table = new PlayerTable(
            Columns.Place, Columns.Number, Columns.Name, Columns.Role, Columns.Quality,
            TableColumn<PlayerData>.Of(treatment.State.Title, 430, static () => new TreatmentEffect(),
                (effect, player) => effect.Show(treatment, player, PacksFor(player))) with
            {
                Align = Align.Start, SortBy = treatment.SortBy,
            },
            TableColumn<PlayerData>.Of("", 180, () => new PlayerStepper(this), static (stepper, player) => stepper.Show(player)))
        {
            RowClicked = PlayerViewPopup.Open,
            WhenEmpty = new EmptyNote(Localize($"{treatment.Key}_not_needed"), picture: "good"),
        };
        treatment.Sort(table);
        Add(table);
        Add(new Panel
        {
            Fill = Surface.Foot, Height = 96, Flow = new RowFlow { Spacing = 16, Padding = new Insets(28, 0) },
            Children =
            [
                neededText, fullyButton = new TextButton(Localize($"{treatment.Key}_all"), AskToTreatAll)
                {
                    Cost = new Amount(treatment.Pack),
                },
                new Gap(),
                cancelButton = new TextButton(Localize("cancel"), Clear) { Weight = ButtonWeight.Outlined },
                hireButton = new TextButton(Localize($"{treatment.Key}_chosen"), () => treatment.Use(chosen, Clear))
                {
                    Cost = new Amount(treatment.Pack),
                },
            ],
        });
    }

    private Dictionary<Guid, int> Needed =>
        table.Items.Select(player => (player.ID, Packs: treatment.GetNeeded(player))).Where(static need => need.Packs > 0).ToDictionary();

    /// <summary>What was chosen for somebody stays as far as it still helps him.</summary>
    public void ShowModel()
    {
        table.Items = [.. UserManager.Instance.SquadData.Players.Where(player => treatment.GetMost(player) > 0)];
        foreach (var id in chosen.Keys.ToArray())
            if (table.Items.FirstOrDefault(player => player.ID == id) is not { } player || chosen[id] > treatment.GetMost(player))
                chosen.Remove(id);
        ShowChoice();
    }

    private int PacksFor(PlayerData player) => chosen.GetValueOrDefault(player.ID);

    private void Add(PlayerData player, int packs)
    {
        chosen[player.ID] = PacksFor(player) + packs;
        if (chosen[player.ID] <= 0) chosen.Remove(player.ID);
        ShowChoice();
    }

    private void Clear()
    {
        chosen.Clear();
        ShowChoice();
    }

    private void ShowChoice()
    {
        table.Refresh();
        cancelButton.Active = hireButton.Active = chosen.Count > 0;
        hireButton.Cost!.Number = chosen.Values.Sum();
        var needed = Needed;
        neededText.Active = fullyButton.Active = needed.Count > 0;
        neededText.Text = Localize($"prepare_{treatment.Key}", needed.Count);
        fullyButton.Cost!.Number = treatment.GetPriceOfAll(needed);
    }

    private void AskToTreatAll()
    {
        var packs = Needed;
        var price = treatment.GetPriceOfAll(packs);
        if (!Purse.Check(treatment.Pack, price)) return;
        var text = Localize($"{treatment.Key}_all_text", packs.Count, price, Purse.Count(treatment.Pack));
        ConfirmPopup.Ask(Localize($"{treatment.Key}_all"), text, () => treatment.UseForAll(packs, Clear));
    }

    private sealed class PlayerStepper : Element
    {
        private readonly TreatmentContent content;
        private readonly PackStepper stepper;
        private PlayerData? player;

        public PlayerStepper(TreatmentContent content)
        {
            this.content = content;
            Flow = new RowFlow();
            Add(stepper = new PackStepper(step => content.Add(player!, step * content.treatment.Step)));
        }

        public void Show(PlayerData player)
        {
            this.player = player;
            stepper.Show(content.PacksFor(player), content.treatment.GetMost(player));
        }
    }
}
