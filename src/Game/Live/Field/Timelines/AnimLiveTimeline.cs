namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>All that happens to one thing on the field, in the order in which it ends: of two at once the later one wins.</summary>
public sealed class AnimLiveTimeline
{
    private readonly List<AnimLiveNodeBase> animationNodes = [];

    public float EndTime => animationNodes.Count == 0 ? 0 : animationNodes[^1].EndTime;

    /// <summary>What a player does by himself while nothing is planned for him.</summary>
    public PlayerAIEventNode? Reaction { get; set; }

    public void Add(AnimLiveNodeBase node)
    {
        var place = animationNodes.FindIndex(other => (other.EndTime, other.StartTime).CompareTo((node.EndTime, node.StartTime)) > 0);
        animationNodes.Insert(place < 0 ? animationNodes.Count : place, node);
    }

    public void UpdateTime(AnimLiveManager clock)
    {
        foreach (var node in animationNodes) node.UpdateTime(clock.CurrentTime);
        if (!animationNodes.Exists(node => node.IsPlaying(clock.CurrentTime))) Reaction?.UpdateTime(clock);
    }
}
