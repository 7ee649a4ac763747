/*
 * Describes one kind of lure and decides whether the player may use it. The item behind itemDefId
 * supplies the icon, name and description; it is looked up on first use and then kept. IsEquipable
 * and Requirement test the same two conditions, a key item and a minimum fishing score, so a
 * change to one must be matched in the other.
 */
namespace Emberway;

public class LureDef
{
    public int id;
    public int itemDefId;
    public int requiredFishScore;
    public int requiredKeyItem = 10;
    public float surfaceEffect = 1;
    public float underEffect = 1;

    // A lure: an item that attracts fish.

    ItemDef? _itemDef;

    public ItemDef? ItemDef => _itemDef ??= DefManager.GetItemDef(itemDefId);

    public string IconName() => ItemDef?.IconSpriteName ?? "";

    public string Name() => ItemDef?.LocalizedName ?? "";

    public string Description() => ItemDef?.LocalizedDescription ?? "";

    public bool IsEquipable() => FishingManager.anglerData.FishScore() >= requiredFishScore && PlayerManager.keyItems.HasKeyItem(requiredKeyItem);

    /// <summary>The reason why the player can't use the lure yet; empty when there is none.</summary>
    public string Requirement()
    {
        // The key item is tested first, so a player who lacks both reads only about the level.
        if (!PlayerManager.keyItems.HasKeyItem(requiredKeyItem))
            return Game.TEXT("ui_fishing_level_requirement").Replace("{LEVEL}", DefManager.GetKeyItemDef(requiredKeyItem)?.Name);
        var own = FishingManager.anglerData.FishScore();
        return own >= requiredFishScore
            ? ""
            : Game.TEXT("ui_fishing_fishScore_requirement").Replace("{OWN}", own.ToCommaString()).Replace("{SCORE}", requiredFishScore.ToCommaString());
    }
}
