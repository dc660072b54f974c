using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Account;
using Quendrix.Game.Services;
using Quendrix.Game.Social.Rating;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.Settings;

partial class OptionPage
{
    private const float ButtonWidth = 200;

    private readonly DropDown languages = new() { Name = "languages", Width = 260 };
    private readonly Switch SfxToggle = new() { Name = "sounds", Sound = "" };
    private readonly Switch MusicToggle = new() { Name = "music", Sound = "" };
    private readonly TextButton facebookLogInButton = new(Localize("option_login")) { Width = ButtonWidth };
    private readonly TextButton facebookLogOutButton = Outlined("option_logout", ShowNoticeLogoutFB);
    private readonly Image discordReward = new() { Width = 44, Height = 44, SpriteName = "gift" };
    private readonly TextButton discordButton = new(Localize("option_discord_btn")) { Width = ButtonWidth };

    private readonly TextButton rateUsButton = Outlined("rate_us_rate_now", Open<RateUsPopup>);

    private PageCards LayOut() => new([(912, 2)], highRows: [(800, 1), (800, 1)])
    {
        Children =
        [
            Half(
                Card("option_general",
                    new OptionRow("language", "option_change_language", languages),
                    new OptionRow("sound", "option_sound_effect", SfxToggle),
                    new OptionRow("music", "option_background_music", MusicToggle)),
                Card("option_account",
                    new OptionRow("facebook", "option_fackbook_login", facebookLogInButton, facebookLogOutButton),
                    new OptionRow("recovery_word", "recovery_word", Outlined("option_show", Open<RecoveryWordPopup>)),
                    new OptionRow("move_in", "recover_title", Outlined("option_recover", Open<RecoverAccountSubmitInfoPopup>)))),
            Half(
                Card("option_social_media",
                    new OptionRow("discord", "option_discord_txt", discordReward, discordButton),
                    Social("facebook"), Social("twitter"), Social("instagram"), Social("youtube")),
                new Card
                {
                    Title = Localize("option_about"), Note = Localize("option_version", Stage.Current.Services.Desktop.AppVersion),
                    Padding = new Insets(28, 24), Spacing = 16,
                    Body =
                    [
                        Pair(Outlined("contact_us", SendEmail), Outlined("option_credits", Open<CreditsPopup>)),
                        Pair(Outlined("option_terms_of_service", Open<TermOfServicePopup>), Outlined("option_privacy_policy", Open<PrivacyPolicyPopup>)),
                        Pair(rateUsButton),
                    ],
                }),
        ],
    };

    private static Column Half(params Card[] cards) => new(28) { Width = 0, Grow = 1, Children = cards };

    private static Card Card(string title, params Element[] rows) => new()
    {
        Title = Localize(title), Grow = 1, Padding = new Insets(28, 12),
        Body = [.. rows.SelectMany(static row => new[] { new Panel { Height = 2, Fill = Surface.Line }, row }).Skip(1)],
    };

    private static OptionRow Social(string name) => new(name, $"option_{name}_txt", Outlined($"option_{name}_btn", () => Links.Open(name)));

    private static Row Pair(params TextButton[] buttons)
    {
        foreach (var button in buttons) (button.Width, button.Grow) = (0, 1);
        return new Row(16) { Children = buttons };
    }

    private static TextButton Outlined(string text, Action click) =>
        new(Localize(text), click) { Weight = ButtonWeight.Outlined, Width = ButtonWidth };

    private static void Open<T>() where T : BasePopup, new() => UIManager.inst!.Show(new T());
}
