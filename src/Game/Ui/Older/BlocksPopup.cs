using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ui.Older;

/// <summary>What the manager has, in tiles: what matters more is larger.</summary>
public sealed class BlocksPopup : BasePopup, IShowsModel
{
    private readonly (Amount Amount, Func<decimal> Read)[] tiles =
    [
        (new(IconType.Money) { Style = Lettering.Score }, static () => UserManager.Instance.UserData!.money),
        (new(IconType.Token) { Style = Lettering.Title }, static () => UserManager.Instance.UserData!.goldCoin),
        (new(IconType.Health) { Style = Lettering.Title }, static () => UserManager.Instance.UserData!.healthPacks),
        (new(IconType.Morale) { Style = Lettering.Title }, static () => UserManager.Instance.UserData!.moralePacks),
        (new(IconType.Rest) { Style = Lettering.Title }, static () => UserManager.Instance.UserData!.recoveryPacks),
    ];

    public BlocksPopup() => Frame = new PopupFrame(Localize("what_you_have"), width: 1000)
    {
        Body =
        [
            new Element
            {
                Flow = new BlockFlow { Columns = 3, Proportion = 1.6f, Spacing = 20, SpanOf = tile => tile == tiles[0].Amount.Parent ? (2, 2) : (1, 1) },
                Children =
                [
                    .. tiles.Select(static tile => new Panel
                    {
                        Fill = Surface.Head, Radius = 20, Flow = new RowFlow { Horizontal = Align.Center }, Children = [tile.Amount],
                    }),
                ],
            },
        ],
    };

    public void ShowModel()
    {
        foreach (var (amount, read) in tiles) amount.Number = read();
    }
}
