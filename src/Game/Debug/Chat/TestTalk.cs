/*
 * Stands in for a talk with a server: Hear adds messages from outside, while Send and Refuse add
 * an own one and answer it at once as arrived or not. Being offline shows only through Obstacle.
 */
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Model.Chat;

namespace Quendrix.Game.Debug.Chat;

/// <summary>A talk that nobody else hears.</summary>
internal sealed class TestTalk() : ChatTalk("test")
{
    public bool IsOnline
    {
        get;
        set
        {
            // Stored before Tell, so that whoever reads Obstacle on being told meets the new
            // state. The initial true goes straight into the field and tells nobody.
            field = value;
            Tell();
        }
    } = true;

    public override string? Obstacle => IsOnline ? null : Localize("chat_currently_unavailable");

    public override string Invitation => Localize("chat_write_alliance");

    public void Hear(ChatHubMessageBase message) => Add(message);

    /// <summary>As an own message looks that the server didn't take.</summary>
    public void Refuse(string text) => Say(text, arrives: false);

    protected override void Send(string text) => Say(text, arrives: true);

    private void Say(string text, bool arrives)
    {
        var message = new ChatHubTextMessage { TextMessage = text, Date = DataManager.Instance.ServerTime, SenderClubID = UserManager.Instance.ClubData!.ID };
        Add(message);
        Answer(message, arrives);
    }
}
