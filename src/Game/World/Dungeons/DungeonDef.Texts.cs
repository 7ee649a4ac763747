/*
 * Builds a dungeon's name and large icon key from its numeric id.
 */
namespace Emberway;

public partial class DungeonDef
{
    public string Name => AreasExtensions.Name((int)dungeonId);

    public string LargeIcon => $"area_icon_large_{(int)dungeonId}";
}
