using Quendrix.Model.Alliance;
using Quendrix.Model.Strings;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using static Quendrix.Model.Alliance.AllianceConfigKeys;

namespace Quendrix.Server.Alliance;

/// <summary>What an alliance may be called, what its leaders may write, and the key that lets clubs in.</summary>
internal static class AllianceNames
{
    /// <summary>Without I and 1, O and 0, which people take for each other.</summary>
    private const string KeyLetters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    private const int KeyLength = 8;

    public static void Rename(Work work, AllianceData alliance, string name)
    {
        name = name.Trim();
        AllianceRule.Refuse(name.Length < Setting(minCharacterName) || name.Length > Setting(maxCharacterName), "error_alliance_name_length");
        AllianceRule.Refuse(StringUtilHelper.RemoveSpecialCharacters(name) != name, "error_alliance_name_letters");
        CheckWords(work, name, "error_alliance_words");
        var owner = work.FindName(NameKind.Alliance, name);
        AllianceRule.Refuse(owner != null && owner != alliance.ID, AllianceError.DupplicateName, "error_alliance_name_taken");
        if (alliance.Name != "") work.FreeName(NameKind.Alliance, alliance.Name, alliance.ID);
        work.SetName(NameKind.Alliance, name, alliance.ID);
        (alliance.Name, alliance.Avatar) = (name, name[..1].ToUpperInvariant());
    }

    public static string CheckMessage(Work work, string message)
    {
        message = message.Trim();
        AllianceRule.Refuse(message.Length > Setting(recruitMessageLimit) || message.Any(char.IsControl), "error_alliance_message");
        AllianceRule.Refuse(NameLook.HasPile(message), "chat_refused_accents");
        CheckWords(work, message, "error_alliance_message_words");
        return message;
    }

    /// <summary>The old key lets nobody in any more.</summary>
    public static void MakeKey(Work work, AllianceData alliance, Random random)
    {
        if (alliance.AllianceKey != "") work.FreeName(NameKind.AllianceKey, alliance.AllianceKey, alliance.ID);
        do alliance.AllianceKey = new string(random.GetItems<char>(KeyLetters, KeyLength));
        while (work.FindName(NameKind.AllianceKey, alliance.AllianceKey) != null);
        work.SetName(NameKind.AllianceKey, alliance.AllianceKey, alliance.ID);
    }

    private static void CheckWords(Work work, string text, string error) =>
        AllianceRule.Refuse(PublishedTexts.ReadProhibitedWords(work.Options).Forbids(text), error);

    private static int Setting(string name) => Balance.AllianceRules.Settings[name];
}
