using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Rewards;
using Quendrix.Model.Social;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Accounts, languages and the state of the season.</summary>
partial class NetworkController
{
    public ServerCall<JObject> AutoRegister(string uid, string managerName, bool skipTutorial, Guid mentorClubID, params string[] prizes) =>
        Ask<JObject>("AutoRegister", ("UID", uid), ("ManagerName", managerName), ("SkipTutorial", skipTutorial),
            ("MentorClubID", mentorClubID), ("Prizes", prizes));

    public ServerCall<JObject> Register(SocialPerson? facebook, string uid, string managerName, string clubName, string city, string stadiumName, string nation,
        string country, bool skipTutorial) =>
        Ask<JObject>("RegisterAndLogin", ("UID", uid), ("FBID", facebook?.Id), ("FBProof", facebook?.Proof), ("ManagerName", managerName),
            ("ClubName", clubName),
            ("City", city), ("StadiumName", stadiumName), ("Nation", nation), ("Country", country),
            ("SkipTutorial", skipTutorial));

    public ServerCall<JObject> Login(SocialPerson? facebook, string uid) =>
        Ask<JObject>("Authenticate", ("UID", uid), ("FBID", facebook?.Id), ("FBProof", facebook?.Proof));

    /// <summary>Both names are public, so the word that only the owner was shown has to go with them.</summary>
    public ServerCall<JObject> RecoverAccount(string clubName, string managerName, string uid, string recoveryWord) =>
        Ask<JObject>("AuthenticateByClubAndManagerName", ("ClubName", clubName), ("ManagerName", managerName), ("UID", uid),
            ("RecoveryWord", recoveryWord));

    public ServerCall<ClubNameReply> IsClubNameExist(string clubName) => Ask<ClubNameReply>("IsClubNameExist", ("clubName", clubName));

    public ServerCall<MentorNameReply> FindMentor(Guid mentorClubID) => Ask<MentorNameReply>("FindMentor", ("MentorClubID", mentorClubID));

    public ServerCall<ServerReply> GetNews() => Ask("GetNews");

    public ServerCall<TextsReply> IsLangUpdate(string langID, string version) =>
        Ask<TextsReply>("IsLangUpdate", ("LangID", langID), ("Version", version));

    public ServerCall<ProhibitedWordsReply> IsProhibitedWordUpdate(string version) =>
        Ask<ProhibitedWordsReply>("IsProhibitedWordUpdate", ("Version", version));

    public ServerCall<LeagueDataReply> GetLeagueData() => Ask<LeagueDataReply>("GetLeagueData");

    public ServerCall<ServerReply> UpdateTutorialCheckPoint(string checkpoint) => Ask("TutorialCheckPoint", ("Milestone", checkpoint));

    public ServerCall<LeagueStatusReply> GetSeasonLeagueStatus() => Ask<LeagueStatusReply>("GetLeagueStatus");

    public ServerCall<NextSeasonReply> UpdateSquadForNextSeason() =>
        Ask<NextSeasonReply>("UpdateSquadForNextSeason", ("SquadID", LeagueSquadID));

    public ServerCall<TournamentRewardReply> ClaimTournamentReward() =>
        Ask<TournamentRewardReply>("ClaimTournamentReward", ("ClubID", OwnClub.ID));

    public ServerCall<ServerReply> ChangeManagerName(string newManagerName) => Ask("ChangeMangerName", ("ManagerName", newManagerName));

    /// <summary>Sent even when the game has to start anew, as this error may be the reason.</summary>
    public ServerCall<ServerReply> LogClientError(string? errorMessage, string? stackTrace) => Request(new ServerCall<ServerReply>(Message("LogClientError",
        [("Version", Stage!.Services.Desktop.AppVersion), ("ErrorMessage", errorMessage ?? ""), ("StackTrace", stackTrace ?? "")])));
}
