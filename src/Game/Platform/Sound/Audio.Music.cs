namespace Emberway;

/// <summary>
/// Two sources take turns: one carries the track that is heard, the other the one before it, which fades away or waits in silence.
/// How loud each is, is its own gain times the player's volume. Whatever is asked for ends the fade before it.
/// </summary>
public static partial class Audio
{
    static readonly float[] gains = new float[2];
    static readonly MusicType[] currentTracks = [MusicType.NONE, MusicType.NONE];

    static SoundSource[] musicSources = [];
    static int _currentMusicSource;
    static int _fadeMusicSource = 1;
    static Routine? fading;

    /// <summary>Does nothing when the track plays already, or can't.</summary>
    /// <param name="crossFadeTime">Below 0 it takes the usual time.</param>
    /// <param name="stopCurrent">Without it the old track goes on in silence, for <see cref="CrossFadeBack"/>.</param>
    /// <param name="volume">How loud this track is, from 0 to 1.</param>
    /// <param name="forced">Begins it again.</param>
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
            // One clip can't be heard from two sources.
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

    /// <summary>To the track that was left waiting. One that was stopped since then begins anew.</summary>
    /// <param name="stopCurrent">The track that is left fades; without it, it ends at once.</param>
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

    /// <param name="duration">Below 0 it takes the usual time.</param>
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
