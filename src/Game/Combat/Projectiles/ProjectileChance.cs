namespace Emberway;

public class ProjectileChance
{
    public ProjectileType type = ProjectileType.None;
    public int weight = 1;
}
