/*
 * Plain data that ties an id to a map node and a spawn chance.
 */
namespace Emberway;

public class RuzadoNodeDef
{
    public int id;
    public int mapNodeId;
    public int spawnChance;
}
