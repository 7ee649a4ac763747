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
}
