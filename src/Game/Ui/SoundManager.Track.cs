using Quendrix.Engine.Sound;

namespace Quendrix.Game.Ui;

partial class SoundManager
{
    /// <summary>A sound as it is played now.</summary>
    private sealed class Track(Sound sound)
    {
        private float lastPlayedTime = float.NegativeInfinity;
        private int lastIndexPlayed = -1;
        private float remainingLoopTime;

        /// <summary>Seconds of the fade under way, negative while the sound gets softer.</summary>
        private float fadeSpeed;

        public Sound Sound => sound;

        /// <summary>What plays, or played last.</summary>
        public IPlayingSound? Source { get; private set; }

        /// <summary>The fade's share of the volume.</summary>
        public float Level { get; private set; } = 1;

        private bool Loops => sound.loopForever || sound.loopDuration > 0;

        /// <summary>
        /// Plays the sound, unless it follows the last time too closely. A loop that plays already goes on, for its full time again.
        /// </summary>
        public void Start(ISoundOutput output, float time, bool escalate)
        {
            if (time - lastPlayedTime < sound.maxRepeatRate) return;
            remainingLoopTime = sound.loopForever ? float.PositiveInfinity : sound.loopDuration;
            if (Loops && Source is { IsPlaying: true })
            {
                // What was on its way out comes back from where it is.
                if (fadeSpeed < 0) (fadeSpeed, Level) = sound.fadeInTime > 0 ? (sound.fadeInTime, Level) : (0, 1);
                return;
            }
            lastIndexPlayed = ChooseClip(time, escalate);
            lastPlayedTime = time;
            (fadeSpeed, Level) = sound.fadeInTime > 0 ? (sound.fadeInTime, 0) : (0, 1);
            Source = output.Play(sound.clips[lastIndexPlayed], Level, Loops);
        }

        public void FadeOut()
        {
            if (sound.fadeOutTime > 0) fadeSpeed = -sound.fadeOutTime;
            else End();
        }

        /// <returns>True when the volume has changed.</returns>
        public bool Advance(float seconds)
        {
            if (Source is not { IsPlaying: true }) return false;
            if (Loops && remainingLoopTime > 0 && (remainingLoopTime -= seconds) <= 0) FadeOut();
            if (fadeSpeed == 0 || !Source.HasBegun) return false;
            Level = Math.Clamp(Level + seconds / fadeSpeed, 0, 1);
            if (Level <= 0) End();
            else if (Level >= 1) fadeSpeed = 0;
            return true;
        }

        private void End()
        {
            Source?.Stop();
            (fadeSpeed, Level) = (0, 1);
        }

        private int ChooseClip(float time, bool escalate)
        {
            if (!escalate) return Random.Shared.Next(sound.clips.Count);
            return time - lastPlayedTime > sound.escalateTimeout ? 0 : Math.Min(lastIndexPlayed + 1, sound.clips.Count - 1);
        }
    }
}
