namespace Emberway;

public class MusicDef
{
    public MusicType type;
    public string clipPath = "";

    /// <summary>For reading only: the caller says how loud a track is played.</summary>
    public float volume = 1;

    public float pitch = 1;

    public AudioClip? GetClip() => Game.LoadRes<AudioClip>(clipPath);
}
