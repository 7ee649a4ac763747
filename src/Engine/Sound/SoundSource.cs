namespace Emberway.Engine;

/// <summary>
/// Plays one clip at a time. It counts as playing from the call on, through a delay too, until the clip's time is over, whether
/// anybody hears it or not.
/// </summary>
public sealed class SoundSource : Component
{
    /// <summary>A speed of nothing would never end.</summary>
    const float LowestPitch = 0.01f;

    static readonly List<SoundSource> playing = [];

    AudioClip? clip;
    float volume = 1;
    float pitch = 1;
    bool loop;
    (AudioMixer Mixer, string Volume)? output;
    float delay;
    bool started;

    /// <summary>Where sounds are heard; silent until a back end brings its own.</summary>
    public static ISoundDevice Device { get; set; } = new SilentSound();

    /// <summary>Another clip, or none, ends what plays.</summary>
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

    /// <summary>From 0 to 1; what lies beyond, as curves may, counts as the end it passed.</summary>
    public float Volume
    {
        get => volume;
        set => Set(ref volume, Math.Clamp(value, 0, 1));
    }

    /// <summary>The speed of playing.</summary>
    public float Pitch
    {
        get => pitch;
        set => Set(ref pitch, Math.Max(value, LowestPitch));
    }

    /// <summary>The volume of a mixer that its own is multiplied by.</summary>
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

    /// <summary>Seconds of the clip that have been played.</summary>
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

    /// <summary>From the clip's beginning, also when it plays already.</summary>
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

    /// <summary>Lets time pass for everything that plays; called once a step.</summary>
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
