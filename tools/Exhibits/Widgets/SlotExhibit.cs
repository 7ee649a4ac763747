/*
 * Shows inventory slots with many kinds of content, then the equipment places of a class, then
 * popup and mini slots. Slot places its widgets by a running count, so the order of calls is the
 * order on the board; Place and the last loop use the index they are given. The two lower parts
 * have fixed heights, so the upper grid has limited room.
 */
namespace Emberway;

public sealed class SlotExhibit : WidgetExhibit
{
    const int Step = 32;

    /// <summary>
    /// Indexed by the number of the Rarity, so the order must follow the enum and each rarity up to
    /// Legendary needs a name.
    /// </summary>
    static readonly string[] names = ["basic", "magic", "rare", "mythic", "legend"];

    /// <summary>
    /// The number of slots made so far, which gives the place of the next one.
    /// </summary>
    int count;

    protected override string Name => "slots";

    protected override void Fill()
    {
        // Makes sure that the search for a known ability below can find one.
        Wearer.TryAddingAbilities([6], false);
        Slot("empty", null);
        // Gear id and level rise with the rarity: number 2 gives gear 4 at level 15.
        for (var rarity = Rarity.Basic; rarity <= Rarity.Legendary; rarity++)
            Slot(
                names[(int)rarity],
                new GearInstance
                {
                    gearDefId = 2 + (int)rarity,
                    rarity = rarity,
                    level = 1 + 7 * (int)rarity,
                }
            );
        Slot("worn", Wearer.GetWeapon());
        Slot(
            "new",
            new GearInstance
            {
                gearDefId = 290,
                rarity = Rarity.Rare,
                level = 12,
                DO_NOT_USE_isNew = true,
            }
        );
        Slot("chosen", new ItemInst { itemDefId = 9, count = 3 }).SetSelected(active: true, surpressSound: true, Wearer);
        Slot("stack", new ItemInst { itemDefId = 1, count = 12 });
        // If Find has no match it returns null, and the slot is then filled like the empty one.
        Slot("ability", Wearer.GetAllAbilityInventoryItems().Find(ability => Wearer.GetAbilityInstance(ability.def.id) is not null));
        Slot("later", Wearer.GetAllAbilityInventoryItems().Find(ability => Wearer.GetAbilityInstance(ability.def.id) is null));
        Slot("tool", DefManager.GetToolDef(0)!.MakeNew());
        Slot("key", new KeyItemInst { keyItemId = 3 });
        // The three chests differ only in their opening time: -1, 2000 seconds ahead and 10
        // seconds ago.
        Slot("locked", Chest(-1));
        Slot("waits", Chest(ServerManager.CurrentUnixTime + 2000));
        Slot("open", Chest(ServerManager.CurrentUnixTime - 10));

        Write("places of a class", 85, 172);
        // The cast gives null a type, without which var couldn't infer the tuple.
        var (carried, bag) = (new ItemInst { itemDefId = 7, count = 9 }, (IInventoryItem?)null);
        for (var i = 0; i < 5; i++)
            Place(EquipSlotType.Item, i, i == 0 ? carried : bag, i == 1);

        Write("to choose from, and small marks", 85, 215);
        for (var i = 0; i < 4; i++)
        {
            var slot = CmpPopupEquipSlot.Spawn(Board);
            // The wearer must have at least four equipment slots for items.
            slot.SetContent(Wearer.GetEquipSlotsOfType(EquipSlotType.Item)[i], i);
            Put(slot, 20 + i * Step, 238);
            var mark = CmpMiniEquipSlot.Spawn(Board);
            mark.SetContent(Wearer.GetEquipSlotsOfType(EquipSlotType.Item)[i]);
            Put(mark, 20 + i * 10, 255);
        }
    }

    static ChestInst Chest(int opens) =>
        new()
        {
            id = 5,
            defId = 2,
            level = 3,
            openedAfterUnixTime = opens,
        };

    CmpInventorySlot Slot(string word, IInventoryItem? thing)
    {
        var slot = CmpInventorySlot.Spawn(Board);
        slot.SetContent(thing, Wearer);
        // Five to a row: count 7 is column 2 of row 1, so x = 85 and y = 59. A twenty-first slot
        // would land at y = 176, on the heading at 172.
        Put(slot, 21 + count % 5 * Step, 20 + count / 5 * 39, word);
        count++;
        return slot;
    }

    void Place(EquipSlotType type, int index, IInventoryItem? thing, bool highlighted)
    {
        var slot = CmpEquipSlot.Spawn(Board);
        slot.SetEquipSlotType(type, index);
        slot.SetNoDataBackgroundImage("slot_inv");
        slot.SetContent(thing, Wearer);
        slot.SetHighlighted(highlighted);
        Put(slot, 21 + index * Step, 192);
    }
}
