using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Market;

/// <summary>A few players whom only this club is offered, for tokens. New ones come by themselves, or for a price.</summary>
public sealed class TransferPremiumContent : Column, IShowsModel
{
    private const float Spacing = 24;

    private readonly Label timeText = new() { Style = Lettering.Medium, SmallestSize = Lettering.Smallest };
    private readonly TextButton refreshButton;
    private readonly Element cards = new()
    {
        Grow = 1, Flow = new RowsFlow { Spacing = Spacing, Rows = [(700, 4)], HighRows = [(620, 2), (620, 2)] },
    };
    private SpecialTransferPlayer? shownPool;

    public TransferPremiumContent() : base(Spacing, new Insets(28, Spacing))
    {
        refreshButton = new TextButton(Localize("refresh"), static () => UIManager.inst!.Show(new RefreshTransferPlayerPopup()))
        {
            Cost = new Amount(UIManager.IconType.Token),
        };
        Add(new Row(20) { Children = [timeText, new Gap(), refreshButton] });
        Add(cards);
    }

    internal static SpecialTransferPlayer Pool => UserManager.Instance.SpecialTransferPlayers!;

    internal static int RefreshCost => DataManager.Instance.SpecialPlayerTransferSettings.GetRefreshRateCost(Pool.ResetCount);

    public void ShowModel()
    {
        refreshButton.Cost!.Number = RefreshCost;
        if (shownPool == Pool) return;
        shownPool = Pool;
        cards.DestroyChildren();
        foreach (var player in Pool.Players)
            cards.Add(new TransferPremiumNode(new TransferOffer(player, IsPremium: true)) { Width = 0, Grow = 1 });
    }

    protected override void OnShown()
    {
        base.OnShown();
        Run(Tick());
    }

    /// <summary>When the time is over, the model fetches the new players by itself.</summary>
    private IEnumerator<Wait> Tick()
    {
        while (true)
        {
            var left = UserManager.Instance.GetTimeToWaitToResetSpecialTransferPlayers();
            if (left < TimeSpan.Zero) left = TimeSpan.Zero;
            timeText.Text = Localize("new_player_in", left.Days > 0 ? TimeFormat.ToShowTime_dhm(left) : TimeFormat.ToShowTime(left));
            yield return Wait.Seconds(1);
        }
    }
}
