namespace Emberway;

public partial class ProjectileChance
{
    public ProjectileType type = ProjectileType.None;
    public int weight = 1;
}
