using Quendrix.Engine.Input;
using Quendrix.Game.Alliance;
using Quendrix.Game.Alliance.Finding;
using Quendrix.Game.Alliance.Helping;
using Quendrix.Game.Chat;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Tests.Alliance;

public sealed class AllianceLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1920, 1080)]
    [InlineData("EN", 1024, 768)]
    [InlineData("TH", 1024, 768)]
    public void All_that_an_alliance_shows_fits(string language, int width, int height)
    {
        using var game = AllianceGame.Open(language, width, height);
        var cut = new List<string>();
        Look("find");
        game.Press("Full Toss");
        Look("stranger");
        game.Press("close");
        UIManager.inst!.Show(new CreateAllianceUI([new ChannelData { Name = "Asia 1" }], chosen: null));
        Look("found");
        game.Press(Localize("al_public"));
        Look("found-private");
        game.Press("close");
        game.Press("join_Late Cut");
        game.WaitFor(Localize("al_help_today"));
        Look("members");
        UIManager.inst!.Show(new AskForPacksPopup());
        Look("ask");
        game.Press("close");

        game.LeadAlliance(applicants: 3);
        Look("captain");
        game.Press(Localize("al_sponsors"));
        game.Press(Localize("sign"));
        game.WaitFor(Localize("unsign"));
        game.Pass(2);
        Look("sponsor");
        AlliancePage.Instance!.OpenTab("al_members");
        game.Press(Localize("al_answer"));
        Look("requests");
        game.Press("close");
        game.Press(Localize("al_manage"));
        Look("manage");
        game.Press(AllianceManager.Instance.GetmemberInfo(AllianceManager.Instance.AllianceData!.ViceCaptain[0])!.ManagerName);
        Look("role");
        game.Press("close");
        game.Press("edit_alliance");
        Look("edit");
        game.Press("close");
        game.Press("edit_message");
        Look("message");
        game.Press("close");
        game.Press(Localize("al_donations"));
        game.Press("plus", within: "AllianceDonationUI");
        Look("donations");
        game.Press(Localize("al_chat"));
        Look("chat");
        game.Press("chat");
        game.Pass(1);
        game.Press(Localize("chat_alliance"), within: nameof(ChatContentUI));
        Look("talk");
        game.Key(Key.Escape);
        game.Pass(1);
        game.OnServer(static work => AllianceComparePopup.Open(work.All<AllianceData>().First(static alliance => alliance.Name == "Monsoon XI").ID));
        game.WaitFor("Monsoon XI");
        Look("compare");
        game.Press("close");
        game.Press(Localize("showroom"));
        game.Pass(1);
        game.Press("FirstPriceTrophy");
        game.Pass(0.35f);
        Look("showroom");
        game.OnAlliance((_, alliance) => alliance.Member[alliance.Captain].Favour = 40);
        IPageMenu.Current!.OpenPage(Page.ClubShop, "alliance_shop");
        game.WaitFor(Localize("al_buy"));
        Look("shop");
        game.Press(game.Stage.Nodes(includeHidden: false).OfType<TextButton>().First(static button => button.Text == Localize("al_buy")));
        Look("shop-back");
        Assert.Empty(cut);

        void Look(string name)
        {
            game.Pass(1);
            game.Picture($"alliance-{name}-{language}-{width}");
            cut.AddRange(game.CutTexts.Select(text => $"{name}: {text}"));
        }
    }
}
