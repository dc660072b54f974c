using Quendrix.Engine;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Social.Mentors;
using Quendrix.Game.Ui;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Debug.Tools;

/// <summary>The game itself: who plays where, its language, its files, and how to begin anew.</summary>
internal sealed class GameTools : DebugTool
{
    public override string Name => "Game";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("Who am I?", static () => Say(DescribeUser())),
        ("Frames and memory", InfoLine.Toggle<TestSystemInfo>),
        ("Under the pointer", InfoLine.Toggle<PointerInfo>),
        ("Restart", AskToRestart),
        ("Forget my account", ResetData),
        ("Play the tutorial", ResetTutorial),
        .. LocalizationManager.LanguageList.Select(static language => (language.Value.Name, (Action)(() => Texts.SetLanguage(language.Key)))),
        ("Mark texts with @", static () => Texts.IsDebugging = !Texts.IsDebugging),
        ("Save a file and read it", static () => Say(TestSaveClass.TryOut())),
        ("Invent names", static () => Say(InventNames())),
        ("My friends on Facebook", static () => GameServices.Instance.SocialLogin.FindFriends(static friends => Say(Describe(friends)))),
        ("Share on Facebook", ShareFacebookLink),
        ("Share a sample", static () => FacebookHelper.Instance.ShareLinkSample(static () => Say("The sample was shared."))),
        ("Invite somebody", static () => UIManager.inst!.Show(new InvitationPopup())),
        ("Who invited me?", static () => GameServices.Instance.InvitationLinks.FindInvitation(
            static found => Say(Describe(found)), static error => Say($"Nobody knows: {error}"))),
    ];

    private static LocalizationManager Texts => LocalizationManager.Instance;

    private static string DescribeUser()
    {
        var (user, club, network, machine) =
            (UserManager.Instance.UserData!, UserManager.Instance.ClubData!, NetworkController.Instance, Stage.Current.Services);
        var now = DataManager.Instance.ServerTime;
        return $"""
            IpAddress: {user.IpAddress}, CountryCode: {user.CountryCode}, CountryTier: {user.CountryTier}
            User {user.ID}
            Club {club.ID}, league {club.LeagueID}
            Server {network.Servers[network.ServerSelect].Http}, {now:u}, whose day ends in {now.Date.AddDays(1) - now:hh\:mm\:ss}
            Version {machine.Desktop.AppVersion}, files in {machine.DataFolder}
            {machine.Desktop.Hardware}
            """;
    }

    /// <summary>Some out of nothing, some after the club's players.</summary>
    private static string InventNames()
    {
        var known = new MarkovNameGenerator(UserManager.Instance.SquadData!.Players.Select(static player => player.LastName), order: 2, minLength: 4);
        return string.Join('\n', Enumerable.Range(0, 10).Select(_ => $"{NameGenerator.GeneratePerson(Random.Shared)}, {known.NextName()}"));
    }

    /// <summary>A new manager begins at the very beginning.</summary>
    private static void ResetData() => NetworkController.Instance.Debug_ResetData().WithLoader().Then(static _ =>
    {
        TutorialManager.Instance.ResetCheckPoint();
        if (FacebookHelper.Instance.IsLoggedIn) FacebookHelper.Instance.Logout();
        AskToRestart();
    });

    /// <summary>At its end this device gets its club back.</summary>
    private static void ResetTutorial()
    {
        TutorialManager.Instance.ResetCheckPoint();
        LoadSceneManager.LoadScene(LoadSceneManager.TUTORIAL);
    }

    private static void ShareFacebookLink()
    {
        var facebook = FacebookHelper.Instance;
        if (facebook.IsLoggedIn) facebook.ShareLink(FacebookShareId.ManagerLevelUp);
        else facebook.Login(static isLoggedIn => Say(isLoggedIn ? "You are signed in now. Share again." : "One has to sign in first."));
    }

    private static string Describe(IReadOnlyList<SocialFriend>? friends) =>
        friends is null ? "Facebook doesn't tell."
            : $"Friends: {friends.Count}\n" + string.Join('\n', friends.Select(static friend => $"{friend.Name}, {friend.Id}"));

    private static string Describe(Invitation? invitation) => invitation is null ? "No referral data found"
        : $"Token: {invitation.Token}\nIsReinstall: {invitation.IsReinstall}\n" + string.Join('\n',
            invitation.Parameters.Select(static part => $"[Key]: {part.Key} [Value]: {part.Value}"));
}
