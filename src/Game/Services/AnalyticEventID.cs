namespace Quendrix.Game.Services;

/// <summary>What is worth knowing about how the game is played. The names stand in the log as they are here; each feature adds its own.</summary>
public enum AnalyticEventID
{
    Log_In,
    OpenGameEachDay,
    Screen_Visit,
    First_ScreenVisit,
    First_Screen_OnPause,
    Open_Manager_Page,
    Open_Alliance_Page,
    Open_Store_Page,

    First_01_LaunchGame,
    First_02_CheckSupportedVersions,
    First_04_LoadAssetBundleManifest,
    First_07_FinishLoadingEachCachedBundle,
    First_08_LoadLevelAsny,
    First_09_StartChangeScene,
    First_10_ReachRegisterPage,
    First_11_FinishRegistration,
    First_Error_Occur,
    First_LoadingAndRegister_OnPause,
    NotFirst_10_ReachRegisterPage,
    NotFirst_11_FinishRegistration,
    Popup_FirstSession_NoInternet,

    Auto_Registration_Complete,
    Tutorial2_Register_Complete_Clean,
    Tutorial2_Register_Fail_Others,
    Tutorial2_08_RegistrationDone,
    Tutorial2_09_TutorialDone,
    RegistrationComplete,
    NewRegisteredGuest,
    NewRegisteredFacebook,

    Login_to_Facebook,
    Logout_of_Facebook,
    GuestConvertedToFacebook,
    Use_Facebook_Sharing,

    Buy_Preset_Emblem,
    Buy_Preset_Jersey,
    Buy_Custom_Emblem,
    Buy_Custom_Jersey,

    Watch_Video_Ads,
    Ads_Daily_Reward_Boost_x2,
    Ads_Preparation_Bar_Condition,
    Ads_Preparation_Bar_Morale,

    Ads_Training_Performance_Boost,
    Ads_Training_Reward_Boost_x2,
    Ads_Training_Reward_Boost_x3,
    Popup_MatchPreview,
    Popup_MatchReport,
    Quick_Train,
    Start_Training,
    Training_Reward,

    Sign_a_Contract_in_Scout,
    Train_a_Role,
    Train_a_Special_Ability,
    Heal_Players,
    Rest_Each_Player,
    Morale_Boost_Specific_Player,

    Play_Cup,
    Claim_Cup_Reward,
    Ads_Cup_Reward_Boost_x2,
    Ads_Cup_Second_Wind,

    Popup_Timeout_Comeback,
    UnlockedClubLevel2,
}
