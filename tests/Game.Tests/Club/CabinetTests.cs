using Quendrix.Engine.Drawing;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Cabinet;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Club;

namespace Quendrix.Game.Tests.Club;

public sealed class CabinetTests
{
    /// <summary>Its gifts stay, but the next one takes all of its fame again.</summary>
    [Fact]
    public void A_club_that_famous_players_have_left_has_less_fame_here_too()
    {
        using var game = TestGame.LoggedIn();
        var fame = UserManager.Instance.SquadData.ClubFame;
        UserManager.Instance.ClubData!.LastUnlockedFame = fame + 27;
        IPageMenu.Current!.OpenPage(Page.Club);
        game.WaitFor($"{fame} of ");
    }

    [Fact]
    public void Stickers_stand_where_they_were_put_and_trophies_around_them()
    {
        using var game = TestGame.LoggedIn();
        var (top, left) = (DataManager.Instance.Achievements[0], DataManager.Instance.Achievements[5]);
        // The server may send the club anew at any time.
        game.OnServer(static work => Win(work.Get<ClubData>(UserManager.Instance.ClubData!.ID)));
        Win(UserManager.Instance.ClubData!);
        UserManager.Instance.UserData!.ActiveAchievementSticker = new() { [3] = left.ID };
        IPageMenu.Current!.OpenPage(Page.Club);
        game.WaitUntil(game.Shows<ClubShelf>);
        AssertSteps(Localize("plain_cap"), Localize(left.Name), Localize("place_sticker"), Localize("place_sticker"), Localize("league_trophy_1"));

        UserManager.Instance.UserData.ActiveAchievementSticker = new() { [3] = left.ID, [1] = top.ID };
        UserManager.Instance.TellChange();
        game.Pass(0.1f);
        AssertSteps(Localize("plain_cap"), Localize(left.Name), Localize(top.Name), Localize("place_sticker"), Localize("league_trophy_1"));

        static void Win(ClubData club) => club.Trophies.Add(new Trophy { Kind = TrophyKind.League, Place = 1, Count = 2 });

        void AssertSteps(params string[] names)
        {
            var steps = game.Find<ClubShelf>().All<PodiumStep>().OrderBy(static step => step.WorldRect.X).ToList();
            Assert.Equal(names, steps.Select(static step => step.First<Label>()!.Text));
            Assert.Equal(names[2], steps.MaxBy(static step => step.Children.OfType<Panel>().First().WorldRect.YMax)!.First<Label>()!.Text);
        }
    }
}
