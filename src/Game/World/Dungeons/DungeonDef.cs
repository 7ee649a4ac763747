/*
 * Describes a dungeon: what entering it takes, and its texts and icons, whose keys are built from
 * the numeric dungeonId. MonsterLevel also reads the player's save data, which must be loaded by
 * then.
 */
namespace Emberway;

public class DungeonDef
{
    public DungeonId dungeonId;
    public int requiredPlayerLevel;
    public int minuteCooldown = 30;
    public int gemCost = 25;
    public string propPieceSpriteName = "";
    public bool disabled;

    /// <summary>Each Legendary reset raises the level, as on every road.</summary>
    public int MonsterLevel => requiredPlayerLevel + PlatformManager.saveData!.playerData.legendaryMonsterLevelAdd;

    public string Name => AreasExtensions.Name((int)dungeonId);

    /// <summary>
    /// For GoblinFortress, id 7, the key is area_desc_7.
    /// </summary>
    public string Desc => Game.TEXT($"area_desc_{(int)dungeonId}");

    public string Hint => Game.TEXT($"area_hint_{(int)dungeonId}");

    public string Icon => $"area_icon_{(int)dungeonId}";

    public string LargeIcon => $"area_icon_large_{(int)dungeonId}";
}
