using Quendrix.Engine.Platform;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Rewards;
using Quendrix.Model.Sheets;

namespace Quendrix.Game.Home.Settings;

/// <summary>A manager who joins the community gets a reward once. If the server can't be asked then, it is when the page is next shown.</summary>
partial class OptionPage
{
    private const string PLAYERPREF_DISCORD_ID_KEY = "DiscordClubId";
    private const float SecondsToJoin = 1;

    private Routine? joining;
    private string discordUrl = "";

    private Preferences Preferences => Stage!.Services.Preferences;

    private static string ClubId => UserManager.Instance.ClubData!.ID.ToString();

    private void OnDiscordButtonClicked()
    {
        if (joining is { IsRunning: true } || !Links.Open("discord", discordUrl)) return;
        Preferences.Set(PLAYERPREF_DISCORD_ID_KEY, ClubId);
        joining = Run(ClaimSoon());
    }

    private IEnumerator<Wait> FindDiscord()
    {
        var request = RequestCsvContainer.Published("DiscordConfig");
        request.RequestCsvText();
        yield return Wait.Until(() => request.IsFinished);
        if (GoogleSheetHelper.TryParseGoogleSheet(request.CsvText, out var lines) && lines.Count > 1)
            discordUrl = lines[1].FirstOrDefault() ?? "";
    }

    private IEnumerator<Wait> ClaimSoon()
    {
        yield return Wait.Seconds(SecondsToJoin);
        CheckDiscordReward();
    }

    private void CheckDiscordReward()
    {
        var user = UserManager.Instance.UserData!;
        discordReward.Active = !user.isClaimDiscordReward;
        if (user.isClaimDiscordReward || Preferences.GetText(PLAYERPREF_DISCORD_ID_KEY) != ClubId) return;
        NetworkController.Instance.ClaimDiscordReward().Quietly().Then(reply =>
        {
            user.isClaimDiscordReward = true;
            discordReward.Active = false;
            AnalyticManager.Instance.Report(AnalyticEventID.JoinedDiscord);
            UIManager.inst!.Show(new RewardItemPopup(Goods.Sum(reply.Reward), Localize("joined_discord_title")));
        });
    }
}
