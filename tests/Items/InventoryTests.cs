namespace Emberway.Tests.Items;

/// <summary>How owned things are sorted, filtered, equipped and carried.</summary>
public sealed class InventoryTests : LootTest
{
    static GearInstance Gear(int id, Rarity rarity = Rarity.Basic, int level = 1) =>
        new()
        {
            gearDefId = id,
            rarity = rarity,
            level = level,
        };

    [Fact]
    public void Loot_is_sorted_by_kind_and_then_the_best_first()
    {
        ILootDrop[] sorted =
        [
            new CurrencyLoot { type = CurrencyType.Gem, amount = 2 },
            new CurrencyLoot { type = CurrencyType.Gold, amount = 500 },
            new CurrencyLoot { type = CurrencyType.Gold, amount = 200 },
            Gear(1, Rarity.Legendary, 3),
            Gear(1, Rarity.Mythic, 9),
            Gear(1, Rarity.Mythic, 4),
            Gear(0, Rarity.Mythic, 4),
            new ItemInst { itemDefId = 2, count = 1 },
            new ItemInst { itemDefId = 1, count = 5 },
            new ItemInst { itemDefId = 1, count = 2 },
            new KeyItemInst { keyItemId = 1 },
            new KeyItemInst { keyItemId = 4 },
            LootFinder.FindChest(Rarity.Rare, 1, false)!,
            LootFinder.FindChest(Rarity.Basic, 1, false)!,
        ];
        List<ILootDrop> list = [.. sorted.Reverse()];

        list.Sort(Game.SortLoot);

        Assert.Equal(sorted, list);
    }

    [Fact]
    public void An_inventory_filter_removes_only_its_own_kind()
    {
        var chest = LootFinder.FindChest(Rarity.Basic, 1, false)!;
        var (potion, bomb) = (new ItemInst { itemDefId = 7 }, new ItemInst { itemDefId = 0 });
        List<IInventoryItem> things = [Gear(0), Gear(1, Rarity.Rare), Gear(288, Rarity.Rare), potion, bomb, chest];

        GearFilter.Filter(things, new GearFilter { raritys = [Rarity.Rare], types = [GearType.Weapon] });
        ItemFilter.Filter(things, new ItemFilter { subtypes = [ItemSubtype.Potion] });
        GearFilter.Filter(things, new GearFilter());

        Assert.Equal(3, things.Count);
        Assert.Equal(1, Assert.IsType<GearInstance>(things[0]).gearDefId);
        Assert.Equal([potion, chest], things.Skip(1));
    }

    [Fact]
    public void The_best_wallet_counts_in_whatever_order_they_were_found()
    {
        var keys = new KeyItems();
        keys.Init([]);
        Assert.True(keys.HasPreviousInCategory(DefManager.GetKeyItemDef((int)KeyItemTypes.SmallPouch)!));
        Assert.False(keys.HasPreviousInCategory(DefManager.GetKeyItemDef((int)KeyItemTypes.MediumPouch)!));

        foreach (var type in new[] { KeyItemTypes.SmallPouch, KeyItemTypes.LargePouch, KeyItemTypes.MediumPouch })
            keys.AddKeyItem(new KeyItemInst { keyItemId = (int)type });

        Assert.Equal((int)KeyItemTypes.LargePouch, keys.BestItemInCategory(DefManager.GetKeyItemDef((int)KeyItemTypes.SmallPouch)!.category)!.keyItemId);
        Assert.Null(keys.BestItemInCategory(KeyItemCategory.Uncategorized));
    }

    [Fact]
    public void Only_one_kind_of_health_potion_can_be_equipped_up_to_the_capacity_of_the_class()
    {
        var current = PlayerManager.CurrentClassInst!;
        ItemInst Own(int id)
        {
            PlayerManager.AddItems(new ItemInst { itemDefId = id, count = 30 }, setNewFlag: true, tryToEquip: false, refreshEquipCount: true);
            return PlayerManager.GetItemInstance(id)!;
        }
        var (small, large, spirit, bomb) = (Own(7), Own(8), Own(11), Own(0));

        small.Equip(current, EquipSlotType.Item, 0);
        bomb.Equip(current, EquipSlotType.Item, 1);

        Assert.Equal((current.PotionCapacity, 30), (small.equippedCount, bomb.equippedCount));
        Assert.False(large.CanEquip(current, out var reason));
        Assert.Contains(Game.TEXT("ui_hp_potion_name"), reason);
        Assert.True(spirit.CanEquip(current, out _));
        small.Unequip(current);
        Assert.True(large.CanEquip(current, out _));
    }

    [Fact]
    public void Better_gear_is_equipped_when_it_is_picked_up()
    {
        var current = PlayerManager.CurrentClassInst!;
        var (better, worse) = (Gear(1), Gear(6));
        better.savedToInventory = worse.savedToInventory = true;

        Game.CreateGearDroplet(Ahead(1), better, 1);
        PassUntil(() => Game.currentStats!.collectedLoot.Contains(better));
        Assert.True(better.IsEquipped(current));
        Game.CreateGearDroplet(Ahead(1), worse, 1);
        PassUntil(() => Game.currentStats!.collectedLoot.Contains(worse));

        Assert.Equal((true, false), (better.IsEquipped(current), worse.IsEquipped(current)));
        Assert.NotNull(PlayerManager.GetGearById(6));
    }
}
