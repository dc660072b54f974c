using Quendrix.Engine.Sound;

namespace Quendrix.Game.Ui;

partial class SoundManager
{
    public enum SoundType { SFX, BGM, Ambience }

    /// <summary>A sound and how it is played. Times are seconds.</summary>
    /// <param name="clips">One of them is played each time.</param>
    public sealed record Sound(string name, params IReadOnlyList<SoundClip> clips)
    {
        private const float MusicFade = 1;
        private const float ShortestBreak = 0.05f;

        public SoundType type { get; init; }

        /// <summary>The shortest time between two starts.</summary>
        public float maxRepeatRate { get; init; }

        /// <summary>After a longer break an escalating sound begins with its first clip again.</summary>
        public float escalateTimeout { get; init; }

        public float fadeInTime { get; init; }

        public float fadeOutTime { get; init; }

        /// <summary>Repeats for so long.</summary>
        public float loopDuration { get; init; }

        public bool loopForever { get; init; }

        /// <summary>Music goes on and on and comes and goes softly; an effect is heard once.</summary>
        public static Sound Of(SoundClip clip) => clip.Name.StartsWith("bgm", StringComparison.Ordinal)
            ? new Sound(clip.Name, clip) { type = SoundType.BGM, loopForever = true, fadeInTime = MusicFade, fadeOutTime = MusicFade }
            : new Sound(clip.Name, clip) { maxRepeatRate = ShortestBreak };
    }
}
