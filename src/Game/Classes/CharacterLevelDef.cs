/*
 * One row of the level table, pairing a level with an xp amount.
 */
namespace Emberway;

public class CharacterLevelDef : OrvDefinition
{
    public int level;
    public float xp;
}
