using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Chat;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Friends;

/// <summary>Stands beside a friend whom the manager has left behind, and lets him know it while he is there. Others have no such button.</summary>
internal sealed class TellButton : Element, IEachFrame
{
    private readonly IconButton button;
    private Guid friend;
    private string news = "";

    public TellButton()
    {
        Flow = new RowFlow();
        button = Add(new IconButton("chat", () => ChatButton.WriteTo(friend, news), 56)
        {
            Name = "tell_friend", Hint = Localize("tell_friend"), Weight = ButtonWeight.Outlined, Active = false,
        });
    }

    /// <param name="ranking">What it ranks by.</param>
    public void Show(string ranking, Guid club, int place, long score, int ownPlace, long ownScore)
    {
        Active = ownPlace > 0 && ownScore > score && UserManager.Instance.ClubData!.FriendList.Contains(club);
        if (!Active) return;
        (friend, news) = (club, Localize("tell_friend_text", ranking, TextFormat.PlainPosition(ownPlace), TextFormat.PlainPosition(place)));
        EachFrame(0);
    }

    public void EachFrame(float seconds) => button.Active = ChatTalks.Instance.IsThere(friend);
}
