namespace Emberway;

/// <summary>The game's one sound manager.</summary>
public static partial class Audio
{
    /// <summary>Gives the length of what will be heard: 0 for a sound that has no definition.</summary>
    public static float PlaySound(SoundFXType type, float pOffset = 0, float pDelta = 0, float delay = 0, Func<float, bool>? loopCondition = null,
        Transform? worldSoundSource = null, Func<float>? volumeFunc = null, Func<float>? pitchFunc = null) => 0;

    /// <summary>Silent until there are tracks that play.</summary>
    /// <param name="duration">Below 0 it takes the usual time.</param>
    public static void FadeOutMusic(float duration = -1)
    {
    }

    /// <summary>To the track that played before this one.</summary>
    public static void CrossFadeBack(float duration = -1, bool stopCurrent = true)
    {
    }
}
