using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Model.Club;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Club;

/// <summary>Buys an emblem or a jersey.</summary>
internal static class ItemPurchase
{
    /// <param name="ask">Asks the server for it.</param>
    /// <param name="take">Adds it to the club when the server has agreed.</param>
    public static ServerCall<ServerReply> Buy<T>(T item, Func<T, ServerCall<ServerReply>> ask, Action<T> take) where T : ClubItemData
    {
        var tokensBefore = UserManager.Instance.UserData!.goldCoin;
        return ask(item).Then(_ =>
        {
            var isFirstDesign = !item.IsPreset && !Collection.Of(item).HasOwnDesign;
            IdentityReports.ReportPurchase(item, tokensBefore);
            take(item);
            if (isFirstDesign) UserManager.Instance.GetJerseyAndEmblemParts();
        });
    }
}
