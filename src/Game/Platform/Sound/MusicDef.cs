namespace Emberway;

public partial class MusicDef
{
    public MusicType type;
    public string clipPath = "";
    public float volume = 1;
    public float pitch = 1;
}
