using Quendrix.Engine.Text;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Social.Fame;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Social.Rankings;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Social;
using Quendrix.Server.Cup;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Social;

public sealed class RankingsPageTests
{
    /// <summary>Of alliances with the same score, the one with the higher level is ahead.</summary>
    [Theory]
    [InlineData(LeaderBoradType.LeagueWon, "2 more to reach place 11")]
    [InlineData(LeaderBoradType.AllianceScore, "3 more to reach place 11")]
    public void What_the_next_place_takes_is_enough(LeaderBoradType type, string text)
    {
        using var game = TestGame.LoggedIn();
        var place = new OwnPlace(Ranking.All.First(ranking => ranking.Type == type));
        var own = new RankingRow(12, Guid.NewGuid(), "Own", 40, Change: null);
        place.Show(own, [new RankingRow(11, Guid.NewGuid(), "Next", 42, Change: null), own]);
        Assert.Contains(place.All<Label>(), label => label.Text == text);
    }

    [Fact]
    public void The_own_emblem_leads_where_its_row_does()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Rankings);
        game.Press(Localize("fame_tab"));
        game.Pass(1);
        game.Press(game.Find<ClubBadge>(UserManager.Instance.ClubData!.Name, within: nameof(FameLeaderboard)).First<ClubEmblem>()!);
        game.WaitUntil(static () => IPageMenu.Current.CurrentPage == Page.Club);
    }

    [Theory]
    [InlineData("EN", 1920, "I'm ahead of you! Cups won: I'm 1st")]
    [InlineData("TH", 1024, "ฉันนำหน้าคุณแล้ว! ถ้วยที่ชนะ: ฉันอันดับ 1")]
    public void Who_has_left_a_friend_behind_can_tell_him(string language, int width, string news)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        if (width == 1024) game.Resize(width, 768);
        var (own, friend) = (UserManager.Instance.ClubData!, Guid.Empty);
        game.OnServer(work =>
        {
            friend = Neighbours.Of(work).MaxBy(neighbour => neighbour.GetLastVisit(work.Now))!.Club;
            work.Get<ClubData>(own.ID).FriendList = [friend];
            work.Add(own.ID, new CupTally { Played = 9000, Won = 8000, Cups = 900, Day = work.Now.Date, CupsThen = 90, TitlesThen = 80 });
        });
        own.FriendList = [friend];
        IPageMenu.Current!.OpenPage(Page.Rankings);
        game.Press(Localize("rankings_friends"));
        game.WaitUntil(() => game.Stage.Nodes(includeHidden: false).Any(static node => node.Name == "tell_friend"));
        Assert.Single(game.Stage.Nodes(includeHidden: false).OfType<TellButton>());
        game.Pass(1);
        game.Picture($"rankings-friends-{language}");
        Assert.Empty(game.CutTexts);
        game.Press("tell_friend");
        game.WaitFor(news);
        game.Pass(1);
        game.Picture($"rankings-tell-{language}");
        Assert.Equal(friend, ChatTalks.Instance.Friends.Single().FriendClubID);
    }
}
