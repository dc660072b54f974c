namespace Quendrix.Model.Rewards;

public sealed class AchievementData
{
    public int ID { get; set; }

    /// <summary>Key of the text.</summary>
    public string Name { get; set; } = "";

    /// <summary>Key of the text.</summary>
    public string Description { get; set; } = "";

    /// <summary>In tokens.</summary>
    public int Reward { get; set; }
    public int GooglePlayXP { get; set; }
    public AchievementType Type { get; set; }

    /// <summary>The progress that unlocks it.</summary>
    public int Target { get; set; }

    /// <summary>Shown with a progress bar.</summary>
    public bool Track { get; set; }
}
