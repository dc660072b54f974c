using Quendrix.Engine;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Account;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Services;
using Quendrix.Game.Social.Rating;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Home.Settings;

/// <summary>Language and sound, the player's account, and the ways to the people behind the game.</summary>
[Page(Page.Option)]
public sealed partial class OptionPage : BaseContentCanvas
{
    public OptionPage()
    {
        HighestHeight = float.PositiveInfinity;
        Add(LayOut());
        languages.Options =
        [
            .. LocalizationManager.LanguageList.Values.Select(static language =>
                new DropDownOption(language.Name, Stage.Current.Services.Sprites[$"flags/{language.Flag}"])),
        ];
        languages.SetSilently(LocalizationManager.LanguageList.IndexOf(LocalizationManager.Instance.CurrentLangID));
        languages.Changed.Add(static chosen => LocalizationManager.Instance.SetLanguage(LocalizationManager.LanguageList.GetAt(chosen).Key));
        SfxToggle.Changed.Add(static isOn => Switch(isOn, SoundManager.Instance.SFXMuted, SoundManager.Instance.ToggleSFXMute));
        MusicToggle.Changed.Add(static isOn => Switch(isOn, SoundManager.Instance.BGMMuted, SoundManager.Instance.ToggleBGMMute));
        facebookLogInButton.Clicked.Add(LoginToFacebook);
        discordButton.Clicked.Add(OnDiscordButtonClicked);
    }

    protected override void OnShown()
    {
        base.OnShown();
        SfxToggle.SetSilently(!SoundManager.Instance.SFXMuted);
        MusicToggle.SetSilently(!SoundManager.Instance.BGMMuted);
        RefreshDisplayFacebookButtons();
        rateUsButton.Active = RateUsPopupUtil.Instance.IsButtonEnabled;
        CheckDiscordReward();
        Run(FindDiscord());
    }

    private static void Switch(bool isOn, bool isMuted, Action toggleMute)
    {
        if (isOn == isMuted) toggleMute();
        SoundManager.Instance.Play("click");
    }

    private void RefreshDisplayFacebookButtons()
    {
        facebookLogInButton.Active = !FacebookHelper.Instance.IsLoggedIn;
        facebookLogOutButton.Active = FacebookHelper.Instance.IsLoggedIn;
    }

    private void LoginToFacebook() => AuthenticationManager.Instance.AddFacebookToAccount(_ => RefreshDisplayFacebookButtons());

    private static void ShowNoticeLogoutFB() => UIManager.inst!.Show(new ConfirmPopup(
        Localize("notice_logout_fb_title"), Localize("notice_logout_fb_info"),
        static answer =>
        {
            if (answer == ConfirmPopup.Result.Confirm) AuthenticationManager.Instance.LogoutFromFacebook();
        },
        (Localize("cancel"), Localize("option_logout"))));

    private static void SendEmail() => SupportMail.Write(Localize("support_subject"), Localize("support_message"));
}
