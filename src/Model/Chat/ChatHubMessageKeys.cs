namespace Quendrix.Model.Chat;

/// <summary>The names of what a message tells besides its text.</summary>
public static class ChatHubMessageKeys
{
    public const string oldCaptainClubNameKey = "OldCaptainClubName";
    public const string oldCaptainManagerNameKey = "OldCaptainManagerName";
    public const string clubNameKey = "ClubName";
    public const string managerNameKey = "ManagerName";
    public const string allianceLevelKey = "AllianceLevel";

    /// <summary>The text is the key of one that each reader gets in his language, as the computer's managers speak.</summary>
    public const string phraseKey = "Phrase";
}
