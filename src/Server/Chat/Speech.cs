using Quendrix.Model.Account;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;
using Quendrix.Model.Social;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Chat;

/// <summary>
/// Lets managers of the computer's speak: in phrases, of which each reader gets the words of his language. A topic has several, numbered
/// from 1, and everybody his favourites.
/// </summary>
internal static class Speech
{
    /// <summary>Of each topic.</summary>
    private const int Phrases = 3;

    /// <param name="values">Take the places of {0}, {1} and so on in the phrase.</param>
    public static void Plan(Work work, ChatChannel channel, ChatHistory history, Neighbour speaker, DateTime time, string topic, params string[] values)
    {
        var club = work.Look<ClubData>(speaker.Club);
        var phrase = PickPhrase(history, speaker, time, topic);
        var message = new ChatHubTextMessage
        {
            Date = time,
            SenderClubID = club.ID,
            SenderClubName = club.Name,
            SenderManagerName = club.ManagerName,
            Receiver = (ChatHubTextMessage.ReceiverType)(channel.Type switch { ChatChannelType.Direct => 1, ChatChannelType.Alliance => 2, _ => 3 }),
            ReceiverID = channel.ID.ToString(),
            TextMessage = phrase,
            CustomParameters = values.Index().ToDictionary(static value => $"{value.Index}", static value => value.Item),
        };
        message.CustomParameters[ChatHubMessageKeys.phraseKey] = $"{values.Length}";
        history.Coming.Add(new ChatMessageModel(time, club.ID, ChatMessageType.ChatMessage, ChatHubMessageHelper.Write(message)));
    }

    /// <summary>Nobody repeats what others have just said.</summary>
    private static string PickPhrase(ChatHistory history, Neighbour speaker, DateTime time, string topic)
    {
        var last = history.Messages.TakeLast(Phrases).Concat(history.Coming).Select(static message => message.Message).ToList();
        var phrases = speaker.NewRandom($"{topic} {time.Ticks}").Shuffled(Enumerable.Range(1, Phrases).Select(number => $"chat_says_{topic}_{number}"));
        return phrases.FirstOrDefault(phrase => !last.Exists(text => text.Contains(phrase))) ?? phrases[0];
    }
}
