/*
 * Links a map node to its spawn chance under an id.
 */
namespace Emberway;

public partial class RuzadoNodeDef
{
    public int id;
    public int mapNodeId;
    public int spawnChance;
}
