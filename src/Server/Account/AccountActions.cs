using Quendrix.Model.Account;
using Quendrix.Model.Social;
using Quendrix.Model.Strings;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Account;

/// <summary>Registering, logging in, and getting an account back.</summary>
public sealed class AccountActions : Feature
{
    private const int LongestMilestone = 100;

    /// <summary>Invents the club. A device that has an account gets that one: its login may just have failed.</summary>
    /// <param name="prizes">What he won while he practised, by the names of <see cref="PracticePrizes"/>.</param>
    [BeforeLogin]
    public LoginReply AutoRegister(string uid, string managerName, bool skipTutorial, Guid mentorClubID, string[]? prizes)
    {
        if (FindByDevice(uid) is { } known) return Enter(known);

        var account = Registration.Register(Work, uid, Names.CheckManager(Work, managerName), nation: null);
        account.HasFan = !skipTutorial;
        account.User.Add(PracticePrizes.Sum(prizes ?? []));
        if (mentorClubID != Guid.Empty) Mentors.Join(Work, Work.Get<ClubData>(account.ClubId), mentorClubID);
        return Enter(account);
    }

    [BeforeLogin]
    public LoginReply RegisterAndLogin(
        string uid, string? fbid, string? fbProof, string managerName, string clubName, string city, string stadiumName, string nation)
    {
        if (FindByDevice(uid) is { } known) return Enter(known);
        CheckFacebook(fbid, fbProof);

        var country = Names.CheckNation(nation);
        var account = Registration.Register(Work, uid, Names.CheckManager(Work, managerName), Homeland.Find(country));
        var club = Work.Get<ClubData>(account.ClubId);
        Names.RenameClub(Work, club, clubName);
        club.City = Names.CheckPlace(city);
        club.StadiumName = Names.CheckPlace(stadiumName);
        club.Country = account.User.Nationality = account.User.CountryCode = country;
        if (!string.IsNullOrEmpty(fbid) && Work.FindName(NameKind.Facebook, fbid) == null) BindFacebook(account, fbid);
        return Enter(account);
    }

    /// <summary>A social account wins over the device. One that is new here is bound to the device's account.</summary>
    [BeforeLogin]
    public LoginReply Authenticate(string uid, string? fbid, string? fbProof)
    {
        if (string.IsNullOrEmpty(fbid)) return Enter(FindByDevice(uid) ?? throw new Refusal("error_no_account"));
        CheckFacebook(fbid, fbProof);
        if (Work.FindName(NameKind.Facebook, fbid) is { } owner) return Enter(Work.Get<ManagerAccount>(owner));

        var account = FindByDevice(uid) ?? throw new Refusal("error_facebook_no_club");
        Refusal.If(account.Facebook != "", "error_facebook_other");
        BindFacebook(account, fbid);
        return Enter(account);
    }

    /// <summary>Club and manager are known to everybody, so the owner's recovery word is asked for too.</summary>
    [BeforeLogin]
    public LoginReply AuthenticateByClubAndManagerName(string clubName, string managerName, string uid, string? recoveryWord)
    {
        if (FindByNames(clubName, managerName) is not { } account) throw new Refusal("error_recovery_refused");

        Guesses.CheckAllowed(account.User.ID, Now);
        if (!Secrets.IsRecoveryWord(Work.Options.Folder, account, recoveryWord ?? ""))
        {
            Guesses.Count(account.User.ID, Now);
            throw new Refusal("error_recovery_refused");
        }

        Guesses.Forget(account.User.ID);
        MoveTo(account, uid);
        return Enter(account);
    }

    [BeforeLogin]
    public ClubNameReply IsClubNameExist(string clubName) => new(Work.FindName(NameKind.Club, clubName) != null);

    /// <summary>For somebody who types an invitation, and may have mistyped it.</summary>
    [BeforeLogin]
    public MentorNameReply FindMentor(Guid mentorClubID) =>
        new((Mentors.Find(Work, mentorClubID) ?? throw new Refusal("error_mentor_unknown")).ManagerName);

    /// <summary>
    /// Whoever doesn't ask for anything else learns by it what others have done for his club. All that is new comes with every reply.
    /// </summary>
    public ServerReply GetNews() => new();

    public ServerReply ChangeMangerName(string managerName)
    {
        User.Name = Club.ManagerName = Names.CheckManager(Work, managerName);
        return new ServerReply { ClubData = Club };
    }

    public ServerReply TutorialCheckPoint(string milestone)
    {
        Refusal.If(milestone.Length > LongestMilestone, "There is no such milestone.");
        User.TutorialCheckPoint = milestone;
        return new ServerReply();
    }

    private LoginReply Enter(ManagerAccount account)
    {
        LogIn(account);
        return Login.Answer(Work, account);
    }

    private ManagerAccount? FindByDevice(string uid)
    {
        Refusal.If(string.IsNullOrWhiteSpace(uid), "The device has no id.");
        return Work.FindName(NameKind.Device, Secrets.HashDevice(uid)) is { } id ? Work.Get<ManagerAccount>(id) : null;
    }

    private ManagerAccount? FindByNames(string clubName, string managerName)
    {
        if (Work.FindName(NameKind.Club, clubName) is not { } clubId) return null;
        return Work.ManagerOf(clubId) is { } found && NameLook.Of(found.User.Name) == NameLook.Of(managerName) ? found : null;
    }

    /// <summary>Other players see the ids of social accounts, so an id alone says nothing about who sent it.</summary>
    private static void CheckFacebook(string? fbid, string? proof) =>
        Refusal.If(!string.IsNullOrEmpty(fbid) && SocialPerson.Of(proof ?? "").Id != fbid, "error_facebook_refused");

    private void BindFacebook(ManagerAccount account, string fbid)
    {
        account.Facebook = account.User.VendorID = fbid;
        account.User.BindFBID = true;
        Work.SetName(NameKind.Facebook, fbid, account.User.ID);
    }

    /// <summary>What opened the account until now, the old device and a social account, opens it no more.</summary>
    private void MoveTo(ManagerAccount account, string uid)
    {
        Work.FreeName(NameKind.Facebook, account.Facebook, account.User.ID);
        account.Facebook = account.User.VendorID = "";
        account.User.BindFBID = false;
        Work.FreeName(NameKind.Device, account.Device, account.User.ID);
        account.Device = Secrets.HashDevice(uid);
        Work.SetName(NameKind.Device, account.Device, account.User.ID);
        account.Recoveries++;
        Work.Tell(new AccountMoved(account.ClubId));
    }
}
