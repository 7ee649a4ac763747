namespace Emberway;

public partial class MinecartAnim
{
    public MinecartAnimType animType;
    public FgBgClips clips = new();
}
