using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Ui.Motion;

/// <summary>Plays several effects together, each at a place of its own.</summary>
/// <param name="effects">One for each place.</param>
public sealed class FxControls(IReadOnlyList<(Effect Effect, Element At)> effects)
{
    /// <summary>Off, nothing is played.</summary>
    public bool isShowParticle { get; set; } = true;

    /// <summary>Takes the effects to their places, which may have moved, and plays them.</summary>
    public void Spawn()
    {
        foreach (var (effect, at) in effects) effect.WorldPosition = at.WorldRect.Center;
        Play();
    }

    /// <summary>Plays the effects where they were last.</summary>
    public void Play()
    {
        if (!isShowParticle) return;
        foreach (var (effect, _) in effects) effect.PlayOnce();
    }
}
