namespace Emberway;

/// <summary>
/// The game's one sound manager. A sound that is asked for waits for the next step; then it gets a free source, unless the same
/// sound began a moment ago.
/// </summary>
public static partial class Audio
{
    static readonly Queue<SoundSource> _availableSources = [];
    static readonly List<SoundSource> _unavailableSources = [];
    static readonly List<SoundLoopData> _loopingSources = [];
    static readonly List<SoundEffectRequest> soundEffectRequests = [];
    static readonly Dictionary<SoundFXType, float> _lastPlayed = [];

    static SoundSource[] soundFXSources = [];
    static AudioData? _data;
    static float _audioTicker;
    static bool initialized;

    public static AudioData data => _data ??= Game.Def.audioData;

    /// <param name="owner">Carries the sources.</param>
    public static void Init(SceneObject owner)
    {
        Reset();
        musicSources = [owner.Add<SoundSource>(), owner.Add<SoundSource>()];
        dialogSource = owner.Add<SoundSource>();
        dialogSource.Loop = true;
        dialogSource.Enabled = false;
        soundFXSources = new SoundSource[AudioData.AudioBufferSize];
        for (var i = 0; i < soundFXSources.Length; i++)
            _availableSources.Enqueue(soundFXSources[i] = owner.Add<SoundSource>());
        initialized = true;
    }

    /// <summary>Gives the length of what will be heard: 0 when that is nothing.</summary>
    /// <param name="pOffset">Added to the pitch.</param>
    /// <param name="pDelta">How much a loop's pitch rises each time it has run through.</param>
    /// <param name="delay">In seconds; loops begin at once.</param>
    /// <param name="loopCondition">Makes it a loop, which goes on for as long as this holds; it is told how long that has been.</param>
    /// <param name="worldSoundSource">The sound comes from there, and fades with the distance.</param>
    /// <param name="volumeFunc">Decides how loud a loop is, in place of all else.</param>
    /// <param name="pitchFunc">The same for its pitch.</param>
    public static float PlaySound(
        SoundFXType type,
        float pOffset = 0,
        float pDelta = 0,
        float delay = 0,
        Func<float, bool>? loopCondition = null,
        Transform? worldSoundSource = null,
        Func<float>? volumeFunc = null,
        Func<float>? pitchFunc = null
    )
    {
        if (type == SoundFXType.None || LookupSound(type) is not { } sound || sound.GetClip() is not { } clip)
            return 0;
        soundEffectRequests.Add(new SoundEffectRequest(sound, clip, pOffset, pDelta, delay, loopCondition, worldSoundSource, volumeFunc, pitchFunc));
        return clip.Length;
    }

    public static void PlaySounds(IReadOnlyList<DelayedSoundFX>? sounds)
    {
        for (var i = 0; i < sounds?.Count; i++)
            PlaySound(sounds[i].sound, delay: sounds[i].delay);
    }

    public static void PlaySequence(SoundSequenceType sequence) => PlaySounds(LookupSoundSequence(sequence)?.soundList);

    /// <summary>A sound that has none of its own is heard as the fallback.</summary>
    public static SoundFXDef? LookupSound(SoundFXType soundType) => LookupSoundWithEnabledClip(soundType) ?? LookupSoundWithEnabledClip(SoundFXType.Fallback);

    public static SoundFXDef? LookupSoundWithEnabledClip(SoundFXType soundType) =>
        data.soundFx.TryGetValue(soundType, out var sound) && !sound.disable && sound.HasClips() ? sound : null;

    public static SoundSequenceDef? LookupSoundSequence(SoundSequenceType sequenceType) =>
        data.sequence.TryGetValue(sequenceType, out var sequence) && sequence.soundList.Count > 0 ? sequence : null;

    [StaticReset]
    public static void Reset()
    {
        _availableSources.Clear();
        _unavailableSources.Clear();
        _loopingSources.Clear();
        soundEffectRequests.Clear();
        _lastPlayed.Clear();
        (soundFXSources, musicSources, dialogSource) = ([], [], null);
        ResetMusic();
        (_data, _audioTicker, initialized) = (null, 0, false);
        (sfxVolume, musicVolume, listeningSource_T) = (0, 0, null);
    }
}
