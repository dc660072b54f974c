using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Promoters;

/// <summary>The promoters: who is to be looked after, for what price, and how long they still need.</summary>
internal sealed class PromotePlayerTable : Card, IShowsModel
{
    private readonly Action changed;
    private readonly Guid[] chosen = new Guid[3];
    private readonly PromoteSlot[] promoteSlots;
    private readonly JointPrice price = new();
    private readonly TextButton startPromoteButton;
    private readonly TextButton cancelPromoteButton;
    private readonly PromotionClock clock = new();

    /// <param name="changed">Told when another player is chosen.</param>
    public PromotePlayerTable(Action changed)
    {
        this.changed = changed;
        promoteSlots = [.. chosen.Select((_, i) => new PromoteSlot(i, RemovePlayer))];
        startPromoteButton = new TextButton(Localize("start_promoting"), StartPromote) { Weight = ButtonWeight.Gold };
        cancelPromoteButton = new TextButton(Localize("stop_promoting"), AskToCancel) { Weight = ButtonWeight.Outlined };
        Title = Localize("promoters");
        (Padding, Spacing) = (new Insets(28, 24), 20);
        Body =
        [
            new Label { Text = Localize("promoters_text", PromoterTerms.Fame, TextFormat.Days(PromoterTerms.Days)), Style = Lettering.Note, Wraps = true },
            .. promoteSlots,
            new Gap(), clock,
        ];
        Foot = [price, new Gap(), startPromoteButton, cancelPromoteButton];
    }

    public bool IsPromoting => Promoter.Working;

    private static UserManager Model => UserManager.Instance;

    private static PromoterModel Promoter => Model.ClubData!.Promoter;

    private static PromoterConfig Settings => DataManager.Instance.PromoterSettings;

    private IEnumerable<PlayerData> Chosen => chosen.Select(Model.SquadData.GetPlayerData).OfType<PlayerData>();

    public bool Holds(Guid player) => IsPromoting ? Promoter.ContainPlayer(player) : chosen.Contains(player);

    /// <summary>Nobody can do more for him.</summary>
    public static bool HasMostFame(PlayerData player) =>
        player.PlayerFame >= DataManager.Instance.ClubFameSettings.PlayerFameRange.GetValueOrDefault("Superstar").Lower;

    public string? WhyNot(PromoteSpot from, PromoteSpot to)
    {
        if (to.Slot is not { } slot) return "";
        return FameLeft(slot) > 0 ? Localize("collect_club_fame_slot") : null;
    }

    /// <summary>A player from another slot changes places with the one who is there.</summary>
    public void Carry(PromoteSpot from, PromoteSpot to)
    {
        if (from.Slot is { } old) chosen[old] = to.Player;
        chosen[to.Slot!.Value] = from.Player;
        Update();
    }

    /// <summary>Whoever was sold meanwhile has left his slot.</summary>
    public void ShowModel()
    {
        for (var i = 0; i < chosen.Length; i++)
            if (IsPromoting || !Model.SquadData.IsInSquad(chosen[i])) chosen[i] = default;
        ShowSlots();
    }

    protected override void OnHidden()
    {
        Array.Clear(chosen);
        base.OnHidden();
    }

    private static long FameLeft(int slot) => Settings.SlotAvailable.GetValueOrDefault(slot).Lower - Model.SquadData.ClubFame;

    private void RemovePlayer(int slot)
    {
        chosen[slot] = default;
        Update();
    }

    private void Update()
    {
        ShowSlots();
        changed();
    }

    private void ShowSlots()
    {
        for (var i = 0; i < promoteSlots.Length; i++)
        {
            var id = IsPromoting ? Promoter.Players.ElementAtOrDefault(i)?.PlayerID ?? default : chosen[i];
            promoteSlots[i].Show(Model.SquadData.GetPlayerData(id), FameLeft(i), IsPromoting, Promoter.GetFameDiff(id));
        }
        var (cash, tokens) = GetPromoteCost();
        price.Show(cash, tokens);
        startPromoteButton.Active = !IsPromoting;
        startPromoteButton.Interactable = Chosen.Any();
        cancelPromoteButton.Active = clock.Active = IsPromoting;
    }

    private (decimal Cash, int Tokens) GetPromoteCost()
    {
        var prices = Chosen.Select(static player =>
            (player.PlayerFame, Price: Settings.Price.GetValueOrDefault(DataManager.Instance.ClubFameSettings.GetPlayerFameTitle(player.PlayerFame) ?? "")))
                .ToList();
        return (prices.Sum(static row => (decimal)row.PlayerFame * row.Price.MultiplyCashBy), prices.Sum(static row => row.Price.Token));
    }

    private void StartPromote()
    {
        var (cash, tokens) = GetPromoteCost();
        if (!Purse.CheckTokens(tokens) || !Purse.CheckCash(cash)) return;
        NetworkController.Instance.RegisterPromoter(Chosen.Select(static player => player.ID)).WithLoader();
    }

    private static void AskToCancel() => ConfirmPopup.Ask(Localize("stop_promoting_title"), Localize("stop_promoting_text"), static () =>
        NetworkController.Instance.UnregisterPromoter().WithLoader()
            .Then(static _ => IPageMenu.Current?.ShowBackDropPopup(Localize("promoting_stopped"))));
}
