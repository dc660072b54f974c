using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Alliance.Assignments;
using Quendrix.Server.Alliance.Playoffs;
using Quendrix.Server.Alliance.Sponsors;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Alliance;

/// <summary>
/// Where an alliance changes, for managers and for the computer's members alike. Whether somebody may do a thing is checked before;
/// here it is done wholly, and told.
/// </summary>
internal sealed class Clubhouse(Work work, AllianceData alliance)
{
    /// <summary>When it happens.</summary>
    public DateTime Time { get; set; } = work.Now;

    public AllianceBook Book { get; } = work.GetOrAdd<AllianceBook>(alliance.ID);

    public AllianceLevelConfig Level => Balance.AllianceRules.Levels[alliance.Level - 1];

    /// <summary>Null at the top.</summary>
    public AllianceLevelConfig? NextLevel => Balance.AllianceRules.Levels.ElementAtOrDefault(alliance.Level);

    public bool IsFull => alliance.Member.Count >= Level.Member;

    public bool HasViceCaptains => alliance.ViceCaptain.Count >= Level.ViceCaptian;

    public void CatchUp()
    {
        if (Book.LivedUntil < work.Now) new AllianceLife(work, alliance, this).Live();
    }

    public void Apply(Guid club)
    {
        alliance.ToBeApproveMember.Add(club);
        Book.Applied[club] = Time;
        work.Get<ClubData>(club).AllianceID = alliance.ID;
        work.Tell(new ApplicationsChanged(club, alliance.ID, Time));
    }

    /// <summary>The club isn't wanted, or there is no place for it any more.</summary>
    public void Decline(Guid club)
    {
        DropApplication(club);
        if (FindNews(club) is { } news) news.DeclinedBy = alliance.Name;
    }

    /// <summary>The club thinks better of it.</summary>
    public void DropApplication(Guid club)
    {
        alliance.ToBeApproveMember.Remove(club);
        Book.Applied.Remove(club);
        work.Get<ClubData>(club).AllianceID = Guid.Empty;
        work.Tell(new ApplicationsChanged(club, alliance.ID, Time));
    }

    public void Admit(Guid club)
    {
        alliance.ToBeApproveMember.Remove(club);
        if (Book.Applied.Remove(club) && FindNews(club) is { } news) news.AcceptedBy = alliance.Name;
        alliance.Member[club] = new AllianceMemberData { ClubID = club };
        Book.Seen[club] = Book.Joined[club] = Time;
        var member = work.Get<ClubData>(club);
        (member.AllianceID, member.JoinedAlliance, member.MemberSince) = (alliance.ID, true, Time);
        work.Tell(new MemberJoined(club, alliance.ID, Time));
        if (!IsFull) return;
        foreach (var other in alliance.ToBeApproveMember.ToList()) Decline(other);
    }

    public void Leave(Guid club)
    {
        Release(club);
        work.Tell(new MemberLeft(club, alliance.ID, Time));
    }

    public void Remove(Guid club)
    {
        Release(club);
        if (FindNews(club) is { } news)
        {
            news.RemovedFrom = alliance.Name;
            // With the old key he would be back tomorrow.
            AllianceNames.MakeKey(work, alliance, Random.Shared);
        }
        work.Tell(new MemberRemoved(club, alliance.ID, Time));
    }

    /// <summary>The last member goes, and nothing stays.</summary>
    public void Dissolve()
    {
        foreach (var club in alliance.ToBeApproveMember.ToList()) Decline(club);
        var captain = alliance.Captain;
        Release(captain);
        work.FreeName(NameKind.Alliance, alliance.Name, alliance.ID);
        work.FreeName(NameKind.AllianceKey, alliance.AllianceKey, alliance.ID);
        work.Remove<AllianceBook>(alliance.ID);
        work.Remove<AllianceCampaign>(alliance.ID);
        work.Remove<SponsorBook>(alliance.ID);
        work.Remove<AssignmentBook>(alliance.ID);
        work.Remove<AllianceData>(alliance.ID);
        work.Tell(new AllianceDissolved(captain, alliance.ID));
    }

    public void Promote(Guid club)
    {
        alliance.ViceCaptain.Add(club);
        if (FindNews(club) is { } news) news.Role = AllianceRole.ViceCaptain;
        work.Tell(new ViceCaptainPromoted(club, alliance.ID, Time));
    }

    public void Demote(Guid club)
    {
        alliance.ViceCaptain.Remove(club);
        work.Tell(new ViceCaptainDemoted(club, alliance.ID, Time));
    }

    /// <summary>The captain has stayed away for too long. He is told when he comes back.</summary>
    public void ReplaceCaptain(Guid club)
    {
        if (FindNews(alliance.Captain) is { } news) news.ReplacedBy = work.Look<ClubData>(club).ManagerName;
        MakeCaptain(club);
    }

    /// <summary>The old captain becomes a plain member.</summary>
    public void MakeCaptain(Guid club)
    {
        var old = alliance.Captain;
        alliance.ViceCaptain.Remove(club);
        alliance.Captain = club;
        if (FindNews(club) is { } news) news.Role = AllianceRole.Captain;
        work.Tell(new CaptainReplaced(club, alliance.ID, Time, old));
    }

    public void Rise(Guid by)
    {
        alliance.Fund -= NextLevel!.FundRequired;
        alliance.Level++;
        work.Tell(new AllianceRose(by, alliance.ID, Time, alliance.Level));
    }

    /// <param name="cash">In thousands.</param>
    public void Donate(Guid club, int cash)
    {
        var member = alliance.Member[club];
        alliance.Fund += cash;
        member.FundGiving += cash;
        member.FundWeekly += cash;
        Book.Seen[club] = Time;
        work.Tell(new DonationMade(club, alliance.ID, Time, cash));
    }

    /// <summary>
    /// What a club may still donate today; null for as much as it has. New members share a sum each day: else one could come after the other,
    /// give all that a new club has, and leave.
    /// </summary>
    public int? GetDonationLimit(Guid club)
    {
        if (!IsNew(club)) return null;
        if (Book.NewcomersGaveOn != Time.Date) (Book.NewcomersGave, Book.NewcomersGaveOn) = (0, Time.Date);
        return Balance.AllianceRules.DonatedByNewcomers - Book.NewcomersGave;
    }

    /// <returns>False when it is more than a new member may give.</returns>
    public bool TryCountNewcomer(Guid club, int cash)
    {
        if (GetDonationLimit(club) is not { } limit) return true;
        if (cash > limit) return false;
        Book.NewcomersGave += cash;
        return true;
    }

    /// <summary>Sponsors have gathered something for a member.</summary>
    public bool HasSponsorReward(Guid club) => work.TryLook<SponsorBook>(alliance.ID, out var sponsors) && sponsors.Rewards.ContainsKey(club);

    /// <summary>A request stands for a day, filled or not, and then one can ask again.</summary>
    public bool HasAskedForPacks(Guid club) => Book.Requests.TryGetValue(club, out var request) && Time < request.ExpriedDate;

    public bool IsWaitingForPacks(Guid club) => Book.Requests.TryGetValue(club, out var request) && request.IsOpen(Time);

    public void AskForPacks(Guid club, InAppItemType item)
    {
        Book.Seen[club] = Time;
        Book.Requests[club] = new AllianceItemRequestedModel
        {
            ItemType = item, Amount = Balance.AllianceRules.PacksAskedFor, ExpriedDate = Time + Balance.AllianceRules.RequestStays,
        };
        work.Tell(new ItemRequested(club, alliance.ID, Time, item));
    }

    public int CountGiven(Guid club) =>
        alliance.Member[club] is var member && member.GiveItemTime.Date == Time.Date ? member.GiveItemCount : 0;

    /// <summary>Packs go from one member to another. The computer's members have as many as they want.</summary>
    public void Give(Guid giver, Guid receiver)
    {
        var (request, member) = (Book.Requests[receiver], alliance.Member[giver]);
        var packs = Math.Min(Balance.AllianceRules.PacksGiven, request.Amount);
        if (work.ManagerOf(giver) is { } giving) new Purse(work, giving).Pay(Expense.AllianceItemGiven, request.Of(packs));
        if (work.ManagerOf(receiver) is { } receiving) new Purse(work, receiving).Receive(Income.Alliance, request.Of(packs));
        request.Amount -= packs;
        Book.Seen[giver] = Time;
        member.Favour += Balance.AllianceRules.FavourForGiving;
        (member.GiveItemCount, member.GiveItemTime) = (CountGiven(giver) + 1, Time);
        work.Tell(new ItemGiven(giver, alliance.ID, Time, receiver, request.ItemType, packs));
    }

    /// <summary>Founders never are.</summary>
    private bool IsNew(Guid club) => Book.Joined.TryGetValue(club, out var joined) && joined > Book.Founded
        && Time < joined + Balance.AllianceRules.NewcomerFor;

    /// <summary>What a manager is told when he next asks. Null for the computer's clubs.</summary>
    private MembershipNews? FindNews(Guid club) => work.ManagerOf(club) is null ? null : work.GetOrAdd<MembershipNews>(club);

    private void Release(Guid club)
    {
        work.Remove<MembershipNews>(club);
        PayOut(club);
        new AssignmentBoard(work, alliance).KeepWorkOf(club);
        alliance.Member.Remove(club);
        alliance.ViceCaptain.Remove(club);
        Book.Requests.Remove(club);
        Book.Shopping.Remove(club);
        Book.Seen.Remove(club);
        Book.Joined.Remove(club);
        Book.Visits.Remove(club);
        var member = work.Get<ClubData>(club);
        (member.AllianceID, member.JoinedAlliance, member.LastJoinedAlliance) = (Guid.Empty, false, Time);
        member.Competitives.Remove(CompetitiveType.AllianceLeague);
    }

    /// <summary>What a member has earned stays his when he goes.</summary>
    private void PayOut(Guid club)
    {
        if (work.ManagerOf(club) is not { } manager || alliance.GetMemberData(club) is not { } member) return;
        var goods = Prizes.TakeFrom(member);
        if (work.TryGet<SponsorBook>(alliance.ID, out var sponsors) && sponsors.Rewards.Remove(club, out var rewards)) goods += Goods.Sum(rewards);
        if (goods == default) return;
        new Purse(work, manager).Receive(Income.Alliance, goods);
        work.GetOrAdd<MembershipNews>(club).PaidOut += goods;
    }
}
