using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Promoters;

/// <summary>How long the promoters still need. When their time is over, the server says whether they are done.</summary>
internal sealed class PromotionClock : Column
{
    private const float SecondsBetweenQuestions = 5;

    private readonly Label timePromoteText = new() { Style = Lettering.Medium, SmallestSize = Lettering.Smallest };
    private readonly Meter timePromoteImage = new();

    public PromotionClock() : base(12)
    {
        Add(timePromoteText);
        Add(timePromoteImage);
    }

    private static PromoterModel Promoter => UserManager.Instance.ClubData!.Promoter;

    protected override void OnShown()
    {
        base.OnShown();
        Run(CountDown());
    }

    private IEnumerator<Wait> CountDown()
    {
        while (true)
        {
            var left = Promoter.PromoterEndDate - DataManager.Instance.ServerTime;
            Show(left > TimeSpan.Zero ? left : TimeSpan.Zero);
            if (left <= TimeSpan.Zero) Finish();
            yield return Wait.Seconds(left > TimeSpan.Zero ? 1 : SecondsBetweenQuestions);
        }
    }

    private void Show(TimeSpan left)
    {
        timePromoteText.Text = Localize("promoting_left", TimeFormat.ToShowTime(left));
        timePromoteImage.Value = (float)(1 - left / (Promoter.PromoterEndDate - Promoter.PromoterStartDate));
    }

    /// <summary>"A", "A &amp; B", or "A, B, &amp; C".</summary>
    internal static string Join(string[] names) => names switch
    {
        [var one, var other] => $"{one} & {other}",
        [.. { Length: > 1 } others, var last] => $"{string.Join(", ", others)}, & {last}",
        _ => string.Concat(names),
    };

    private static void Finish()
    {
        var squad = UserManager.Instance.SquadData;
        var players = Promoter.Players.Select(promoted => squad.GetPlayerData(promoted.PlayerID)).OfType<PlayerData>();
        var names = Join([.. players.Select(PlayerUtils.GetShortName)]);
        NetworkController.Instance.GetPromoterData().Quietly().Then(reply =>
        {
            if (!reply.PromoterData.Working) IPageMenu.Current?.ShowBackDropPopup(Localize("Promoting finished", names));
        });
    }
}
