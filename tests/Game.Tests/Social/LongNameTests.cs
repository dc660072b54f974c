using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Tests.Alliance;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Social;

public sealed class LongNameTests
{
    [Fact]
    public void The_longest_names_can_be_read_in_a_small_window()
    {
        using var game = AllianceGame.Open(width: 1024, height: 768);
        game.Join("Late Cut");
        var own = UserManager.Instance.ClubData!;
        game.OnServer(work =>
        {
            work.Get<ClubData>(own.ID).FriendList = [.. Neighbours.Of(work).Take(3).Select(static friend => friend.Club)];
            foreach (var club in work.All<ClubData>().Select(static club => club.ID).ToList()) Rename(work.Get<ClubData>(club));
        });
        Rename(own);
        game.LookAgain();
        Look("alliance");
        Assert.Empty(game.CutTexts);
        Open(Page.Friends);
        Assert.Empty(game.CutTexts);
        Open(Page.Manager);
        Assert.Empty(game.CutTexts);
        Open(Page.Rankings);
        Assert.Empty(game.CutTexts);
        game.Press(Localize("fame_tab"));
        Look("fame");
        Assert.Empty(game.CutTexts);
        var player = UserManager.Instance.SquadData.Players[0];
        (player.FirstName, player.LastName) = ("Maximilian Alexander Josephine", "Papadimitriou-Konstantinopolis");
        PlayerViewPopup.Open(player);
        Look("player");
        Assert.Empty(game.CutTexts);

        static void Rename(ClubData club) => (club.ManagerName, club.Name) = ("Maximiliana Konstantinopolskay", "Konstantinopol Wanderers Wagga");

        void Open(string page)
        {
            IPageMenu.Current!.OpenPage(page);
            game.WaitUntil(() => IPageMenu.Current.CurrentPage == page);
            Look(page);
        }

        void Look(string name)
        {
            game.Pass(1);
            game.WaitForAnswers();
            game.Pass(0.5f);
            game.Picture($"long-names-{name}");
        }
    }
}
