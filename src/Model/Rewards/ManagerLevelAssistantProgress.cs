namespace Quendrix.Model.Rewards;

public sealed class ManagerLevelAssistantProgress
{
    public AssistantActivityType Type { get; set; }
    public int Num { get; set; }
    public DateTime Time { get; set; }
    public string Desc { get; set; } = "";
    public Guid rewardId { get; set; }
}
