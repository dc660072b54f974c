using System.Text;
using Newtonsoft.Json;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Server.Chat;

/// <summary>Cuts a history into parts that fit into a message.</summary>
internal static class ChatPackages
{
    public static List<string> Of(IReadOnlyList<ChatMessageModel> messages)
    {
        var packages = new List<string>();
        for (var start = 0; start < messages.Count;)
        {
            var count = Math.Min(Balance.Chats.Package, messages.Count - start);
            string package;
            // Long messages go in smaller parties.
            while (Encoding.UTF8.GetByteCount(package = Write(messages.Skip(start).Take(count))) > WireFormat.LongestText && count > 1)
                count /= 2;
            packages.Add(package);
            start += count;
        }
        return packages;
    }

    private static string Write(IEnumerable<ChatMessageModel> messages) =>
        JsonConvert.SerializeObject(new ChatHistoryPackage([.. messages]), Formatting.Indented);
}
