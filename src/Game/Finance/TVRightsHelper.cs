using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Wire;
using SkiaSharp;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Finance;

/// <summary>The club's contract with a broadcaster.</summary>
internal static class TVRightsHelper
{
    private const int LastDayToGamble = 25;

    public static bool NeedToSelectTVRight => UserManager.Instance.ClubData!.CurrentTVRightOption == TVRightOption.None;

    /// <summary>Who gambles on his place needs most of a season for it.</summary>
    public static bool IsOptionAvailable(TVRightOption option) =>
        option != TVRightOption.Gamble || MatchDataManager.Instance.CurrentSeasonDay is >= 1 and <= LastDayToGamble;

    public static ServerCall<TVRightsReply> Register(TVRightOption option)
    {
        UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
        return NetworkController.Instance.RegisterTVRight(option).WithLoader();
    }

    public static ServerCall<TVRightsReply> Cancel() => NetworkController.Instance.CancelTVRight().WithLoader();
}
