namespace Quendrix.Game.Ui;

partial class SoundManager
{
    private readonly float[] volumeMultipliers = [1, 1, 1];

    public bool SFXMuted => IsMuted(SoundType.SFX);

    public bool BGMMuted => IsMuted(SoundType.BGM);

    public bool AmbienceMuted => IsMuted(SoundType.Ambience);

    /// <summary>Silences everything for a while, whatever the player has set.</summary>
    public bool MasterMuted
    {
        get;
        set
        {
            field = value;
            UpdateVolumes();
        }
    }

    public void ToggleSFXMute() => ToggleMuteSetting(SoundType.SFX);

    public void ToggleBGMMute() => ToggleMuteSetting(SoundType.BGM);

    public void ToggleAmbienceMute() => ToggleMuteSetting(SoundType.Ambience);

    public void SetSFXVolumeMultiplier(float multiplier) => SetVolumeMultiplier(SoundType.SFX, multiplier);

    public void SetBGMVolumeMultiplier(float multiplier) => SetVolumeMultiplier(SoundType.BGM, multiplier);

    public void SetAmbienceVolumeMultiplier(float multiplier) => SetVolumeMultiplier(SoundType.Ambience, multiplier);

    private static string KeyOf(SoundType type) => $"{type}_MUTE_SETTING";

    private bool IsMuted(SoundType type) => MasterMuted || Stage!.Services.Preferences.GetNumber(KeyOf(type)) == 1;

    private void ToggleMuteSetting(SoundType type)
    {
        Stage!.Services.Preferences.Set(KeyOf(type), IsMuted(type) ? 0 : 1);
        UpdateVolumes();
    }

    private void SetVolumeMultiplier(SoundType type, float multiplier)
    {
        volumeMultipliers[(int)type] = Math.Clamp(multiplier, 0, 1);
        UpdateVolumes();
    }

    private void UpdateVolumes()
    {
        foreach (var track in tracks.Values) UpdateVolume(track);
    }

    /// <summary>Music that is muted plays on, unheard.</summary>
    private void UpdateVolume(Track track)
    {
        if (track.Source is not { } source) return;
        var type = track.Sound.type;
        source.Volume = IsMuted(type) ? 0 : track.Level * volumeMultipliers[(int)type];
    }
}
