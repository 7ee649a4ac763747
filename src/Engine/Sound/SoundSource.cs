namespace Emberway.Engine;

/// <summary>
/// Plays one clip at a time. It counts as playing from the call on, including any delay, until the clip's time has passed, whether it is audible or
/// not.
/// </summary>
public sealed class SoundSource : Component
{
    /// <summary>With a speed of zero the clip would never end.</summary>
    const float LowestPitch = 0.01f;

    static readonly List<SoundSource> playing = [];

    AudioClip? clip;
    float volume = 1;
    float pitch = 1;
    bool loop;
    (AudioMixer Mixer, string Volume)? output;
    float delay;
    bool started;

    /// <summary>The device that plays the sounds; silent until a back end sets its own.</summary>
    public static ISoundDevice Device { get; set; } = new SilentSound();

    /// <summary>Setting another clip, or null, stops the current one.</summary>
    public AudioClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
        }
    }

    /// <summary>From 0 to 1; other values, which curves may produce, are clamped.</summary>
    public float Volume
    {
        get => volume;
        set => Set(ref volume, Math.Clamp(value, 0, 1));
    }

    /// <summary>The playback speed.</summary>
    public float Pitch
    {
        get => pitch;
        set => Set(ref pitch, Math.Max(value, LowestPitch));
    }

    /// <summary>The mixer volume by which the source's own volume is multiplied.</summary>
    public (AudioMixer Mixer, string Volume)? Output
    {
        get => output;
        set
        {
            output = value;
            Tell();
        }
    }

    float Gain => output is { } led ? Math.Min(volume * led.Mixer.Gain(led.Volume), 1) : volume;

    public bool Loop
    {
        get => loop;
        set => Set(ref loop, value);
    }

    public bool IsPlaying { get; private set; }

    /// <summary>The position in the clip, in seconds.</summary>
    public float Time { get; private set; }

    void Set<T>(ref T field, T value)
        where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        Tell();
    }

    void Tell()
    {
        if (started)
            Device.Change(InstanceId, Gain, pitch, loop);
    }

    internal static void FollowMixer(AudioMixer mixer)
    {
        foreach (var source in playing)
        {
            if (source.output?.Mixer == mixer)
                source.Tell();
        }
    }

    /// <summary>Plays the clip from the beginning, even if it is already playing.</summary>
    public void Play() => PlayDelayed(0);

    public void PlayDelayed(float seconds)
    {
        Stop();
        if (clip is null || !ActiveAndEnabled)
            return;
        clip.Load();
        if (clip.State != AudioClipState.Loaded)
            return;
        IsPlaying = true;
        delay = seconds;
        playing.Add(this);
        if (delay <= 0)
            Begin();
    }

    void Begin()
    {
        started = true;
        Device.Start(InstanceId, clip!, Gain, pitch, loop);
    }

    public void Stop()
    {
        if (!IsPlaying)
            return;
        IsPlaying = false;
        playing.Remove(this);
        if (started)
            Device.Stop(InstanceId);
        started = false;
        Time = 0;
    }

    protected override void OnDisable() => Stop();

    /// <summary>Advances the time of all playing sources; called once a step.</summary>
    public static void Advance(float dt)
    {
        for (var i = playing.Count - 1; i >= 0; i--)
            playing[i].Pass(dt);
    }

    void Pass(float dt)
    {
        if (!started)
        {
            delay -= dt;
            if (delay <= 1e-5f)
                Begin();
            return;
        }
        Time += dt * pitch;
        if (Time < clip!.Length)
            return;
        if (loop)
            Time %= Math.Max(clip.Length, dt);
        else
            Stop();
    }

    internal static void Reset()
    {
        while (playing.Count > 0)
            playing[^1].Stop();
        Device = new SilentSound();
    }
}
