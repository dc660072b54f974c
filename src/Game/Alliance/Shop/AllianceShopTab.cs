using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Alliance.Shop;

internal sealed class AllianceShopTab : IShopTab
{
    public const string Key = "alliance_shop";

    public string Name => Key;

    public int Order => 3;

    public bool IsOpen => UserManager.Instance.ClubData!.JoinedAlliance;

    public Element Create() => new AllianceShopUI();
}
