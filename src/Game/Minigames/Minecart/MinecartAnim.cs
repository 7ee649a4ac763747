/*
 * Ties a cart animation type to its foreground and background clips.
 */
namespace Emberway;

public class MinecartAnim
{
    public MinecartAnimType animType;
    public FgBgClips clips = new();
}
