namespace Emberway;

public sealed class ObstacleDefs : OrvData
{
    public Obstacle? template;
    public ObstacleDef[] data = [];

    Dictionary<ObstacleType, ObstacleDef>? byType;

    public static ObstacleDef? GetDef(ObstacleType type) => Game.Def.obstacleDefs.Find(type);

    ObstacleDef? Find(ObstacleType type)
    {
        byType ??= data.FirstBy(def => def.type);
        return byType.GetValueOrDefault(type);
    }
}
