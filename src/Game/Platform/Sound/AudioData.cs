using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All sounds and music tracks, and the settings for fading between them.</summary>
public sealed class AudioData : OrvData
{
    public const int AudioBufferSize = 24;

    public MusicDef[] musicData = [];
    public float levelUpgradePitchMod = 0.033f;
    public SoundFXDef[] soundFXData = [];
    public SoundSequenceDef[] soundSequenceData = [];

    /// <summary>How much of the old track's volume is gone, over the time of the fade.</summary>
    public Curve musicFadeOut = Curve.Linear();

    public Curve musicFadeIn = Curve.Linear();
    public float MusicCrossFadeDuration;
    public float potentialReviveCrossFadeDuration;
    public float revivingFadeOutDuration;
    public float revivedResumeFadeInDuration;
    public float fallOffMaxRadius = 10;
    public float fallOffMinRadius = 7;

    [JsonIgnore]
    public Dictionary<MusicType, MusicDef> music = [];

    [JsonIgnore]
    public Dictionary<SoundFXType, SoundFXDef> soundFx = [];

    [JsonIgnore]
    public Dictionary<SoundSequenceType, SoundSequenceDef> sequence = [];

    protected override void OnEnable()
    {
        music = musicData.FirstBy(def => def.type);
        // When a type is listed twice, the later entry is used.
        soundFx = Enumerable.Reverse(soundFXData).FirstBy(def => def.type);
        sequence = soundSequenceData.FirstBy(def => def.type);
    }
}
