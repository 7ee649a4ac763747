namespace Emberway;

/// <summary>
/// Music uses two sources in turn: one plays the current track; the other plays the previous one, which fades out or continues silently. A source's
/// volume is its own gain times the player's music volume. Each new request ends the running fade.
/// </summary>
public static partial class Audio
{
    static readonly float[] gains = new float[2];
    static readonly MusicType[] currentTracks = [MusicType.NONE, MusicType.NONE];

    static SoundSource[] musicSources = [];
    static int _currentMusicSource;
    static int _fadeMusicSource = 1;
    static Routine? fading;

    /// <summary>Does nothing when the track is already playing or can't be played.</summary>
    /// <param name="crossFadeTime">A value below 0 uses the default time.</param>
    /// <param name="stopCurrent">False keeps the old track playing silently, for <see cref="CrossFadeBack"/>.</param>
    /// <param name="volume">The track's volume, from 0 to 1.</param>
    /// <param name="forced">Restarts the track if it is already playing.</param>
    public static void PlayMusic(
        MusicType type,
        bool crossFade = true,
        float crossFadeTime = -1,
        bool stopCurrent = true,
        float volume = 1,
        bool forced = false
    )
    {
        if (
            !initialized
            || !data.music.TryGetValue(type, out var track)
            || currentTracks[_currentMusicSource] == type && !forced
            || track.GetClip() is not { } clip
        )
            return;
        Game.StopCR(ref fading);
        if (crossFade)
        {
            SwapMusicSources();
            // The same clip can't play on two sources.
            if (Leaving.Clip == clip)
                Leaving.Clip = null;
            currentTracks[_fadeMusicSource] = MusicType.NONE;
        }
        else
        {
            Leaving.Stop();
        }
        currentTracks[_currentMusicSource] = type;
        SetGain(_currentMusicSource, crossFade ? 0 : volume);
        Coming.Clip = clip;
        Coming.Pitch = track.pitch;
        Coming.Loop = true;
        Coming.Play();
        if (crossFade)
            fading = Game.StartCR(CrossFadeCR(UsualTimeOr(crossFadeTime), stopCurrent, volume));
    }

    /// <summary>Fades back to the previous track. If it was stopped meanwhile, it starts from the beginning.</summary>
    /// <param name="stopCurrent">True fades the current track out; false stops it at once.</param>
    public static void CrossFadeBack(float crossFadeTime = -1, bool stopCurrent = true)
    {
        if (!initialized)
            return;
        Game.StopCR(ref fading);
        SwapMusicSources();
        if (!Coming.IsPlaying)
            Coming.Play();
        if (!stopCurrent)
            Leaving.Stop();
        else if (!Leaving.IsPlaying)
            Leaving.Play();
        fading = Game.StartCR(CrossFadeCR(UsualTimeOr(crossFadeTime), true, 1));
    }

    /// <param name="duration">A value below 0 uses the default time.</param>
    public static void FadeOutMusic(float duration = -1)
    {
        if (!initialized)
            return;
        Game.StopCR(ref fading);
        Leaving.Stop();
        fading = Game.StartCR(FadeOutCR(UsualTimeOr(duration)));
    }

    public static void StopMusic()
    {
        Game.StopCR(ref fading);
        Array.Fill(currentTracks, MusicType.NONE);
        foreach (var source in musicSources)
            source.Stop();
    }

    static SoundSource Coming => musicSources[_currentMusicSource];

    static SoundSource Leaving => musicSources[_fadeMusicSource];

    static void SwapMusicSources() => (_currentMusicSource, _fadeMusicSource) = (_fadeMusicSource, _currentMusicSource);

    static float UsualTimeOr(float time) => time < 0 ? data.MusicCrossFadeDuration : time;

    static void SetGain(int source, float gain)
    {
        gains[source] = gain;
        musicSources[source].Volume = gain * musicVolume;
    }

    static IEnumerator CrossFadeCR(float duration, bool stopLeaving, float volume)
    {
        var (comingFrom, leavingFrom) = (gains[_currentMusicSource], gains[_fadeMusicSource]);
        for (var time = 0f; time < duration; )
        {
            time += Game.dt;
            SetGain(_currentMusicSource, float.Lerp(comingFrom, volume, Along(data.musicFadeIn, time / duration)));
            SetGain(_fadeMusicSource, leavingFrom * (1 - Along(data.musicFadeOut, time / duration)));
            yield return null;
        }
        if (stopLeaving)
            Leaving.Stop();
    }

    static IEnumerator FadeOutCR(float duration)
    {
        var from = gains[_currentMusicSource];
        for (var time = 0f; time < duration; )
        {
            time += Game.dt;
            SetGain(_currentMusicSource, from * (1 - Along(data.musicFadeOut, time / duration)));
            yield return null;
        }
        Coming.Stop();
    }

    static float Along(Curve curve, float part)
    {
        part = Math.Min(part, 1);
        return curve.Length > 0 ? curve.Evaluate(part) : part;
    }

    static void ResetMusic()
    {
        fading = null;
        Array.Clear(gains);
        Array.Fill(currentTracks, MusicType.NONE);
        (_currentMusicSource, _fadeMusicSource) = (0, 1);
    }
}
