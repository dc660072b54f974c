namespace Quendrix.Model.Rewards;

/// <summary>A task that the assistant sets again and again.</summary>
/// <param name="Num">How often it has to be done.</param>
/// <param name="Reward">Its cash is counted in times the base money of the club's league.</param>
public sealed record AssistantActivity(AssistantActivityType Type, AssistantActivity.ResetType Reset, int Num, Goods Reward)
{
    /// <summary>When a task begins anew.</summary>
    public enum ResetType
    {
        Daily,
        Weekly,

        /// <summary>As soon as its reward is claimed.</summary>
        Repeatable,
    }
}
