using Quendrix.Engine;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Game.Ui;
using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Core;

/// <summary>What the server says of the club is taken over here, and whoever shows the model is told.</summary>
partial class UserManager
{
    private const float SecondsToRead = 6;

    private readonly HashSet<Node> pressed = [];
    private readonly List<Routine> news = [];

    /// <summary>The server has said something that it won't repeat, and the manager hasn't been told yet.</summary>
    public bool HasNews => news.Exists(static told => told.IsRunning);

    public void Take(ServerReply reply)
    {
        if (UserData is null) return;
        if (reply.UserData is { } user) UserData = user;
        if (reply.ClubData is { } club) ClubData = club;
        if (reply.CricketSquadData is { } squad) SquadManager.Take(squad);
        foreach (var player in reply.CricketPlayerList ?? []) SquadManager.UpdatePlayer(player);
        if (reply.CurrentInAppItem is { } items) UserData.ItemCounts = items;
        if (reply.TokenLeft is { } tokens) UserData.goldCoin = tokens;
        if (reply.AchievementProgress is { } progress) UserData.AchievementProgressData = progress;
        foreach (var achievement in reply.UnlockedAchievement ?? []) UserData.Achievements.TryAdd(achievement, AchievementStatus.Unlocked);
        UnclaimedRewardNum += reply.ManagerLevelProgressResult?.Count(static task => task.rewardId != Guid.Empty) ?? 0;
        if (reply.ManagerLevelInfo is { } level) Take(level);
        if (reply.Helpers is { } helpers) news.Add(Run(TellOfHelp(helpers)));
    }

    /// <summary>
    /// Call it after an edit. Replies of the server do it by themselves, at any time: what is being clicked changes only after the click,
    /// so that nobody's button is taken away under his finger.
    /// </summary>
    public void TellChange()
    {
        if (UserData is null) return;
        foreach (var node in Stage!.Nodes(includeHidden: false).Where(static node => node is IShowsModel).ToArray())
        {
            if (!node.IsShown) continue;
            if (!Stage.Pointer.IsClicking(node)) ShowModel(node);
            else if (pressed.Add(node)) Run(ShowAfterClick(node));
        }
    }

    private IEnumerator<Wait> ShowAfterClick(Node node)
    {
        yield return Wait.While(() => Stage!.Pointer.IsClicking(node));
        pressed.Remove(node);
        if (node.OrNull()?.IsShown == true) ShowModel(node);
    }

    private void Take(ManagerLevelInfo level)
    {
        (ClubData!.ManagerLevel, ClubData.ManagerXp, ClubData.ManagerXpRange) = (level.Level, level.Xp, level.XpRange);
        // The server repeats what it hasn't heard of being celebrated.
        foreach (var (reached, reward) in level.Reward.Index().Select(told => (level.Level - level.Reward.Count + 1 + told.Index, told.Item)))
            if (reached > CelebratedLevel) LevelRewards[reached] = reward;
    }

    /// <summary>Friends mostly help while he is away. He is told once he is back at his club and no other note is in sight.</summary>
    private IEnumerator<Wait> TellOfHelp(IEnumerable<string> helpers)
    {
        yield return Wait.Until(static () => UIManager.inst is { HasNote: false, MayInterruptPage: { } mayInterrupt } && mayInterrupt());
        var text = ClubData!.CurrentFacilityUpgrade == FacilityType.None ? "friend_helped_finish" : "friend_helped";
        UIManager.inst!.ShowNotification(Localize(text, string.Join(", ", helpers.Distinct())), SecondsToRead);
        yield return Wait.While(static () => UIManager.inst is { HasNote: true });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Stage!.NodeShown += ShowModel;
    }

    protected override void OnDestroyed()
    {
        Stage!.NodeShown -= ShowModel;
        base.OnDestroyed();
    }

    /// <summary>One that fails keeps nobody else from showing it.</summary>
    private void ShowModel(Node node)
    {
        if (node is not IShowsModel shows || UserData is null) return;
        try
        {
            shows.ShowModel();
        }
        catch (Exception exception)
        {
            Log.Error($"{node.Name} can't show the model", exception);
        }
    }
}
