using Quendrix.Engine.Sound;

namespace Quendrix.Game.Ui.Sounds;

/// <summary>Everything that can be heard.</summary>
public static class GameSounds
{
    public static IReadOnlyDictionary<string, SoundClip> ByName { get; } =
        Effects.All.Append(Crowd.Applause).Append(HomeMusic.Clip).Append(MatchMusic.Clip).ToDictionary(static clip => clip.Name);
}
