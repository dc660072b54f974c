using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Friends;

/// <summary>What friends are good for, and the way to the clubs that a newcomer knows already: those he plays against.</summary>
internal sealed class FirstFriends : Column
{
    public FirstFriends()
    {
        Grow = 1;
        var leagueButton = new TextButton(Localize("league_table"), static () => IPageMenu.Current!.OpenPage(Page.League));
        Add(new EmptyNote(Localize("no_friends"), leagueButton, picture: "friends"));
    }
}
