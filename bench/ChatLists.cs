using BenchmarkDotNet.Attributes;
using Quendrix.Engine.Layout;
using Quendrix.Game.Chat.Box;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Model.Account;
using Quendrix.Model.Chat;

namespace Quendrix.Bench;

/// <summary>Opens a talk, and scrolls it. A thousand messages may cost no more than twenty.</summary>
[InProcess]
public class ChatLists : LongLists
{
    [Params(20, 1000)]
    public int Messages { get; set; }

    protected override void Prepare()
    {
        UserManager.Instance.UserData = new UserData { TutorialCheckPoint = UserData.TutorialDone };
        UserManager.Instance.ClubData = new ClubData { ID = Guid.NewGuid(), JoinedAlliance = true };
    }

    protected override Element MakeList()
    {
        ChatTalks.Instance.Alliance.Replace(Enumerable.Range(0, Messages).Select(Message));
        return new ChatBoxUI(ChatTalks.Instance.Alliance) { Place = Place.Right(740) };
    }

    private static ChatHubMessageBase Message(int number) => new ChatHubTextMessage
    {
        SenderClubID = new Guid(number % 7, 0, 0, new byte[8]), SenderManagerName = "Priya Nair", SenderClubName = "Kochi Pelicans",
        Date = new DateTime(2026, 3, 1, 9, 0, 0, DateTimeKind.Utc).AddMinutes(number * 20),
        TextMessage = string.Concat(Enumerable.Repeat("Good luck tonight, everybody! ", 1 + number % 4)),
    };
}
