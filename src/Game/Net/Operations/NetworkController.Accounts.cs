using Quendrix.Model.Account;

namespace Quendrix.Game.Net;

/// <summary>Accounts, languages and the state of the season.</summary>
partial class NetworkController
{
    public ServerCall AutoRegister(string uid, string managerName, bool skipTutorial, Guid mentorClubID) =>
        Ask("AutoRegister", ("UID", uid), ("ManagerName", managerName), ("SkipTutorial", skipTutorial),
            ("MentorClubID", mentorClubID));

    public ServerCall Register(SocialPerson? facebook, string uid, string managerName, string clubName, string city, string stadiumName, string nation,
        string country, bool skipTutorial) =>
        Ask("RegisterAndLogin", ("UID", uid), ("FBID", facebook?.Id), ("FBProof", facebook?.Proof), ("ManagerName", managerName), ("ClubName", clubName),
            ("City", city), ("StadiumName", stadiumName), ("Nation", nation), ("Country", country),
            ("SkipTutorial", skipTutorial));

    public ServerCall Login(SocialPerson? facebook, string uid) =>
        Ask("Authenticate", ("UID", uid), ("FBID", facebook?.Id), ("FBProof", facebook?.Proof));

    /// <summary>Both names are public, so the word that only the owner was shown has to go with them.</summary>
    public ServerCall RecoverAccount(string clubName, string managerName, string uid, string recoveryWord) =>
        Ask("AuthenticateByClubAndManagerName", ("ClubName", clubName), ("ManagerName", managerName), ("UID", uid),
            ("RecoveryWord", recoveryWord));

    public ServerCall IsClubNameExist(string clubName) => Ask("IsClubNameExist", ("clubName", clubName));

    public ServerCall IsLangUpdate(string langID, string version) =>
        Ask("IsLangUpdate", ("LangID", langID), ("Version", version));

    public ServerCall IsProhibitedWordUpdate(string version) => Ask("IsProhibitedWordUpdate", ("Version", version));

    public ServerCall GetLeagueData() => Ask("GetLeagueData");

    public ServerCall UpdateTutorialCheckPoint(string checkpoint) => Ask("TutorialCheckPoint", ("Milestone", checkpoint));

    public ServerCall GetSeasonLeagueStatus() => Ask("GetLeagueStatus");

    public ServerCall UpdateSquadForNextSeason() => Ask("UpdateSquadForNextSeason", ("SquadID", LeagueSquadID));

    public ServerCall ClaimTournamentReward() => Ask("ClaimTournamentReward", ("ClubID", OwnClub.ID));

    public ServerCall ChangeManagerName(string newManagerName) => Ask("ChangeMangerName", ("ManagerName", newManagerName));

    public ServerCall LogClientError(string? errorMessage, string? stackTrace) =>
        Ask("LogClientError", ("Version", Stage!.Services.Desktop.AppVersion), ("ErrorMessage", errorMessage ?? ""),
            ("StackTrace", stackTrace ?? ""));
}
