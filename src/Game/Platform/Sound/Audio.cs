namespace Emberway;

/// <summary>The game's one sound manager.</summary>
public static partial class Audio
{
    /// <summary>Gives the length of what will be heard: 0 for a sound that has no definition.</summary>
    public static float PlaySound(SoundFXType type, float pOffset = 0, float pDelta = 0, float delay = 0, Func<float, bool>? loopCondition = null,
        Transform? worldSoundSource = null, Func<float>? volumeFunc = null, Func<float>? pitchFunc = null) => 0;

    /// <summary>Silent until there are tracks that play.</summary>
    public static void FadeOutMusic()
    {
    }
}
