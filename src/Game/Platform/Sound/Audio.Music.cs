namespace Emberway;

public static partial class Audio
{
    /// <summary>Silent until there are tracks that play.</summary>
    /// <param name="crossFadeTime">Below 0 it takes the usual time.</param>
    public static void PlayMusic(MusicType type, bool crossFade = false, float crossFadeTime = -1, bool stopCurrent = true, float volume = 1, bool forced = false)
    {
    }
}
