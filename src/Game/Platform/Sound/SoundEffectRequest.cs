namespace Emberway;

/// <summary>A sound that waits for the next step.</summary>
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
    /// <summary>Another one at each reading; chance only ever raises it.</summary>
    public float Pitch => sound.pitch + Rng.Value * sound.pitchVariance + pitchOffset;
}
