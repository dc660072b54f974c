using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Rewards;

/// <summary>What a manager does with his achievements.</summary>
public sealed class AchievementActions : Feature
{
    /// <summary>Top, right and left on the shelf.</summary>
    private const int Places = 3;

    /// <summary>He has heard of it, and gets his tokens. Said again, it changes nothing.</summary>
    public ServerReply SetAchievementNotified(int achievement)
    {
        var goal = Balance.Achievements.All.Find(goal => goal.ID == achievement);
        Refusal.If(goal is null || !User.Achievements.ContainsKey(achievement), "error_achievement_locked");
        if (User.Achievements[achievement] == AchievementStatus.Notified) return new ServerReply();
        User.Achievements[achievement] = AchievementStatus.Notified;
        Purse.Receive(Income.Achievement, new Goods { Tokens = goal!.Reward });
        return new ServerReply();
    }

    /// <summary>One place of the shelf. A sticker from another one moves there; 0 clears the place.</summary>
    public ServerReply SetActiveAchievementSticker(int position, int stickerID)
    {
        var shelf = User.ActiveAchievementSticker.Where(place => place.Key != position && place.Value != stickerID).ToDictionary();
        if (stickerID != 0) shelf[position] = stickerID;
        return SetActiveAchievementStickers(shelf);
    }

    /// <param name="activeAchievementSticker">The whole shelf: place to achievement.</param>
    public ServerReply SetActiveAchievementStickers(Dictionary<int, int> activeAchievementSticker)
    {
        Refusal.If(activeAchievementSticker.Keys.Any(static place => place is < 1 or > Places), "The shelf has three places.");
        Refusal.If(activeAchievementSticker.Values.Distinct().Count() < activeAchievementSticker.Count, "There is one sticker of each kind.");
        Refusal.If(!activeAchievementSticker.Values.All(User.Achievements.ContainsKey), "error_achievement_locked");
        User.ActiveAchievementSticker = activeAchievementSticker;
        return new ServerReply();
    }
}
