namespace Emberway;

public class MusicDef
{
    public MusicType type;
    public string clipPath = "";

    /// <summary>Not used for playback: the caller passes the volume.</summary>
    public float volume = 1;

    public float pitch = 1;

    public AudioClip? GetClip() => Game.LoadRes<AudioClip>(clipPath);
}
