namespace Emberway;

/// <summary>Gear, items and tools as cards of the inventory.</summary>
public sealed class CardExhibit : WidgetExhibit
{
    float top = 24;

    protected override string Name => "cards";

    protected override void Fill()
    {
        PlayerManager.ModifyGold(5000, true);
        Card(Wearer.GetWeapon()!);
        Card(
            new GearInstance
            {
                gearDefId = 5,
                rarity = Rarity.Rare,
                level = 12,
                DO_NOT_USE_isNew = true,
            }
        );
        Card(
            new GearInstance
            {
                gearDefId = 290,
                rarity = Rarity.Legendary,
                level = 30,
                activeServerRequest = true,
            }
        );
        Card(new ItemInst { itemDefId = 12, count = 3 });
        PlayerManager.AddItems(new ItemInst { itemDefId = 7, count = 3 }, setNewFlag: false, tryToEquip: true, refreshEquipCount: true);
        Card(PlayerManager.GetItemInstance(7)!);
        var tool = DefManager.GetToolDef(0)!.MakeNew();
        tool.level = 5;
        PlayerManager.AddToolInstance(tool, true);
        Card(tool);
    }

    void Card(IInventoryItem thing)
    {
        var card = CmpInventoryItem.Spawn(Board);
        card.SetContent(thing, 0);
        Put(card, 85, top);
        top += card.Height;
    }
}
