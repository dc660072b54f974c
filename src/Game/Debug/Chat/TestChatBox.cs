/*
 * Puts a chat box on a bench beside buttons that feed it through one shared TestTalk. A press
 * builds a message, Sign gives it a sender, names and the server's time, and talk.Hear adds it to
 * the talk behind the box; the refusal and the online switch go through the same talk. The last
 * three buttons leave the chat alone and let icons pop from target1 or fly to target2. Own
 * messages need loaded club data, and the icons need a living UIManager.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Chat.Box;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Chat;
using Quendrix.Model.Rewards;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Debug.Chat;

/// <summary>A chat box without a chat: messages of each kind come when a button is pressed. Beside it icons fly.</summary>
internal sealed class TestChatBox : BasePopup
{
    /// <summary>
    /// Fixed, so that messages from somebody else come from one and the same club, whatever name
    /// they carry.
    /// </summary>
    private static readonly Guid Stranger = new("7c1f4d0e-0000-4000-8000-000000000001");

    private readonly TestTalk talk = new();
    private readonly TextButton status;
    private readonly Image target1 = new() { SpriteName = "alliance", Width = 80, Height = 80 };
    private readonly Image target2 = new() { SpriteName = "alliance", Width = 80, Height = 80 };

    public TestChatBox()
    {
        // Begins as ONLINE to agree with the value with which TestTalk.IsOnline starts; Switch
        // rewrites it afterwards.
        status = Button("ONLINE", Switch);
        Frame = Bench.Of("Chat box", new Panel { Fill = Surface.Foot, Flow = new ColumnFlow(), Children = [new ChatBoxUI(talk)] },
            status, Button("Somebody writes", () => talk.Hear(Text(Stranger))), Button("Alliance send", () => talk.Hear(Announcement())),
            Button("Donate other", () => talk.Hear(Request(Stranger))), Button("Send user donate", () => talk.Hear(Request(Own))),
            Button("A message is refused", () => talk.Refuse("This doesn't arrive.")), Button("Clear", talk.Clear),
            new Row(40, align: Align.Center) { Height = 100, Children = [target1, target2] },
            Button("Pop", () => Flights.SpawnFromObject(target1, IconType.Favour)),
            Button("Pop and fly", () => Flights.SpawnObject(target1, target2, IconType.Favour)),
            Button("With name and number", () => Flights.SpawnObject(target1, target2, IconType.Favour, "Name", "1")));
    }

    private static Guid Own => UserManager.Instance.ClubData!.ID;

    /// <summary>
    /// Read anew at each press, since the lambdas ask for it only when they run.
    /// </summary>
    private static Ui.Flights.FloatPopping Flights => inst!.FloatPop;

    private static TextButton Button(string name, Action press) => new(name, press) { Weight = ButtonWeight.Outlined };

    private static ChatHubTextMessage Text(Guid sender) => Sign(sender, new ChatHubTextMessage
    {
        TextMessage = "Good luck for tomorrow! We train until the light is gone, and then a little longer.",
        Receiver = ChatHubTextMessage.ReceiverType.Alliance,
    });

    /// <summary>Two packs have come already.</summary>
    private static ChatHubAllianceItemRequest Request(Guid sender)
    {
        // The state of the request is set before the message is returned, and so before talk.Hear
        // shows it. The amount is the total less two, and it runs out an hour after the present
        // server time.
        PackRequests.Instance.Pretend(sender, new AllianceItemRequestedModel
        {
            ItemType = InAppItemType.RestPack, Amount = PackRequests.Total - 2, ExpriedDate = DataManager.Instance.ServerTime.AddHours(1),
        });
        return Sign(sender, new ChatHubAllianceItemRequest { RequestedItem = ItemPackType.RestPack });
    }

    private static ChatHubAllianceAnnouncement Announcement() => Sign(Stranger, new ChatHubAllianceAnnouncement
    {
        AnnouncementType = AllianceAnnouncementType.MemberJoined,
        CustomParameters = new() { [ChatHubMessageKeys.managerNameKey] = "Ravi Tester", [ChatHubMessageKeys.clubNameKey] = "Tester Kites" },
    });

    /// <summary>
    /// Fills in what every sample message needs and returns the same object in its own type, so
    /// that it can wrap an initializer. The manager's name is drawn anew each time: two messages of
    /// one club can bear different names, and own requests get an invented one too.
    /// </summary>
    private static T Sign<T>(Guid sender, T message) where T : ChatHubMessageBase
    {
        (message.SenderClubID, message.SenderClubName, message.SenderManagerName) = (sender, "Tester Rovers", DummyNameGenerator.GenerateName());
        message.Date = DataManager.Instance.ServerTime;
        return message;
    }

    private void Switch()
    {
        talk.IsOnline = !talk.IsOnline;
        status.Text = talk.IsOnline ? "ONLINE" : "OFFLINE";
    }
}
