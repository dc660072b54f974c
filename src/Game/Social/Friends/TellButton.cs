using Quendrix.Game.Chat;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Friends;

/// <summary>Stands beside a friend whom the manager has left behind, and lets him know it. Others have no such button.</summary>
internal sealed class TellButton : TextButton
{
    private Guid friend;
    private string news = "";

    public TellButton() : base(Localize("tell_friend"))
    {
        (Height, Icon, Weight) = (52, "chat", ButtonWeight.Outlined);
        Clicked.Add(() => ChatButton.WriteTo(friend, news));
    }

    /// <param name="ranking">What it ranks by.</param>
    public void Show(string ranking, Guid club, int place, long score, int ownPlace, long ownScore)
    {
        Active = ownPlace > 0 && ownScore > score && UserManager.Instance.ClubData!.FriendList.Contains(club);
        if (Active)
            (friend, news) = (club, Localize("tell_friend_text", ranking, TextFormat.PlainPosition(ownPlace), TextFormat.PlainPosition(place)));
    }
}
