namespace Emberway;

/// <summary>A requested sound that starts in the next step.</summary>
readonly record struct SoundEffectRequest(
    SoundFXDef sound,
    AudioClip clip,
    float pitchOffset,
    float pitchDelta,
    float delay,
    Func<float, bool>? continuePlaying,
    Transform? worldSource,
    Func<float>? volumeAdjustingFunction,
    Func<float>? pitchAdjustingFunction
)
{
    /// <summary>Random at each reading; the variance only raises the pitch.</summary>
    public float Pitch => sound.pitch + Rng.Value * sound.pitchVariance + pitchOffset;
}
