/*
 * Puts a found piece of gear straight onto the hero when the settings, the class and the
 * comparison with the worn gear allow it. HandlePlayerGotDroplet calls it and relies on the
 * answer: true means that the piece is already in the inventory and worn, false that nothing was
 * added.
 */
namespace Emberway;

public sealed partial class LootDroplet
{
    const float FlashSeconds = 0.3f;

    /// <summary>Equips the piece at once when it is better than the hero's, or when the slot is empty.</summary>
    public static bool TryToAutoEquipGear(GearInstance gearInst)
    {
        gearInst.Initialize();
        if (
            Game.gameSettings.disableAutoEquip
            || !gearInst.savedToInventory
            || PlayerManager.CurrentClassInst is not { } current
            || !CharacterClassInst.CanEquipGearSubtype(gearInst.GearDef.subtype)
        )
            return false;
        var slot = 0;
        // An accessory needs an open slot, whose index is passed on to Equip. Other gear has to
        // beat what is worn, and uses slot 0.
        if (
            gearInst.IsAccessory
                ? !current.HasOpenEquipSlot(EquipSlotType.Accessory, out slot)
                : !PlayerManager.EquippableGearBetterThanEquipped(gearInst, current)
        )
            return false;
        PlayerManager.AddGearInstance(gearInst);
        gearInst.Equip(current, gearInst.GetEquipSlotType(), slot);
        if (Game.player.Exists())
        {
            Flash(Game.player, gearInst.GearDef.type);
            Game.player.RefreshEquipment();
        }
        return true;
    }

    static void Flash(Player player, GearType type)
    {
        // Armor and a visible helmet have a layer to flash; other types give null and are equipped
        // without a flash.
        var layer = type switch
        {
            GearType.Armor => player.Armor_PaletteRenderer,
            GearType.Helmet when !Game.gameSettings.hideHelmet => player.Helmet_PaletteRenderer,
            _ => null,
        };
        if (layer is not null)
            Utils.TweenRoutines.FlashRenderer(layer, Color.Clear, Color.White, FlashSeconds, Game.Def.curves.smoothParabola);
    }
}
