/*
 * Holds a cart's tuning values and turns its animation list into the matching keys and clips that
 * Minecart.ShowSprites gives to the animators.
 */
namespace Emberway;

public class MinecartDef
{
    public float acceleration;
    public float maxSpeed;
    public Vector2 playerPos;
    public Vector2 boxColliderPos;
    public Vector2 boxColliderSize;
    public float smlObstacleSlowReduction;
    public float medObstacleSlowReduction;
    public float lrgObstacleSlowReduction;
    public List<MinecartAnim> mineCartAnims = [];

    /// <summary>The clips stand in the order of <see cref="MinecartAnimType"/>.</summary>
    public void GetKeysAndClips(out string[] keys, out List<FgBgClips> clips)
    {
        // The names come in order of value, so cutting at COUNT, 7, leaves idle to hit_medium.
        keys = Enum.GetNames<MinecartAnimType>()[..(int)MinecartAnimType.COUNT];
        // Clips are matched by list position; animType isn't consulted.
        clips = [.. mineCartAnims.Take(keys.Length).Select(entry => entry.clips)];
    }
}
