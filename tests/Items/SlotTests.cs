using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Items;

public sealed class SlotTests : WidgetTest
{
    CmpInventorySlot Slot(IInventoryItem? thing)
    {
        var slot = CmpInventorySlot.Spawn(board);
        slot.SetContent(thing, Wearer);
        return slot;
    }

    [Fact]
    public void A_reused_inventory_slot_shows_nothing_of_its_last_item()
    {
        var clicks = 0;
        var slot = Slot(
            new ItemInst
            {
                itemDefId = 7,
                count = 2,
                isNew = true,
            }
        );
        slot.SetClickCallback(() => clicks++, SoundFXType.UiClick);
        Assert.Equal("item_icon_7", Seen(slot, "icon"));
        Assert.Equal("x2", Seen(slot, "Count_LBL"));
        Assert.NotNull(Seen(slot, "NewIcon"));
        slot.SetSelected(active: true, surpressSound: true, Wearer);
        Assert.Null(Seen(slot, "NewIcon"));
        slot.Destroy();

        var next = CmpInventorySlot.Spawn(board);
        Assert.Same(slot, next);
        Press(next, "CmpInventorySlot");
        Assert.Equal(0, clicks);
        foreach (
            var part in new[]
            {
                "shadow",
                "selectedFrame",
                "Equipped_Sprite",
                "Arrow_Sprite",
                "NewIcon",
                "RarityIcon",
                "OverlayAnim",
                "Countdown",
                "TimerBG",
                "Lock_Icon",
            }
        )
            Assert.Null(Seen(next, part));
        Assert.Equal(["", "", ""], new[] { "icon", "Count_LBL", "Level_LBL" }.Select(part => Seen(next, part)));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void An_inventory_slot_marks_gear_as_equipped_or_better_but_not_at_a_merchant()
    {
        Own(Gear(1, Rarity.Rare, 4));
        Assert.Equal("icon_equipped", Seen(Slot(Wearer.GetWeapon()), "Equipped_Sprite"));
        var better = Slot(PlayerManager.GetGearById(1));
        Assert.Null(Seen(better, "Equipped_Sprite"));
        Assert.NotNull(Seen(better, "Arrow_Sprite"));
        Assert.Equal("icon_rarity_rare", Seen(better, "RarityIcon"));
        Assert.Equal("Lv 4", Seen(better, "Level_LBL"));
        var offered = Slot(
            new GearInstance
            {
                gearDefId = Wearer.GetWeapon()!.gearDefId,
                DO_NOT_USE_isNew = true,
                inMerchantShop = true,
            }
        );
        Assert.Null(Seen(offered, "Equipped_Sprite"));
        Assert.Null(Seen(offered, "NewIcon"));
    }

    [Fact]
    public void The_slot_of_an_unlocking_chest_counts_down_to_open()
    {
        var slot = Slot(
            new ChestInst
            {
                id = 5,
                defId = 0,
                level = 1,
                openedAfterUnixTime = ServerManager.CurrentUnixTime + 2,
            }
        );
        Assert.Equal(("0:02", null), (Seen(slot, "Countdown"), Seen(slot, "Level_LBL")));
        for (var i = 0; i < 4; i++)
        {
            game.Seconds(1);
            slot.Tick(1);
        }
        Assert.Null(Seen(slot, "Countdown"));
        Assert.NotNull(Seen(slot, "OverlayAnim"));
        Assert.Equal(Color.White, Part<UISprite>(slot, "icon").Color);
    }

    [Fact]
    public void Selling_an_item_does_not_empty_a_slot_that_was_reused_meanwhile()
    {
        var (sold, reused) = (Slot(Wearer.GetWeapon()), Slot(Wearer.GetWeapon()));
        sold.ShowSellPoof(board);
        reused.ShowTrashPoof(board);
        reused.Destroy();
        Assert.Same(reused, Slot(Wearer.GetArmor()));
        game.Seconds(0.3f);
        Assert.Null(sold.data);
        Assert.NotNull(reused.data);
    }

    [Fact]
    public void Equip_slots_are_open_locked_or_unavailable()
    {
        var open = CharacterClassInst.GetNumberOfEquipSlots(EquipSlotType.Item);
        (int Index, EquipSlotState State, string Frame)[] cases =
        [
            (0, EquipSlotState.Open, "frame_3"),
            (open, EquipSlotState.Locked, "slot_inv_locked"),
            (EquipSlot.MAX_ITEM_SLOTS, EquipSlotState.Unavailable, "slot_inv_capped"),
        ];
        foreach (var (index, state, frame) in cases)
        {
            var slot = CmpEquipSlot.Spawn(board);
            slot.SetEquipSlotType(EquipSlotType.Item, index);
            slot.SetNoDataBackgroundImage("frame_3");
            slot.SetContent(null, Wearer);
            Assert.Equal((state, frame), (slot.slotState, Seen(slot, "CmpEquipSlot")));
        }
        var potions = CmpEquipSlot.Spawn(board);
        potions.SetEquipSlotType(EquipSlotType.Item, 0);
        potions.SetContent(new ItemInst { itemDefId = 7, count = 99 }, Wearer);
        Assert.Equal($"x{Wearer.PotionCapacity}", Seen(potions, "Count_LBL"));

        var marks = new List<CmpMiniEquipSlot>();
        var grid = board.Object.Add<UIGrid>();
        marks.Fill(grid, board, EquipSlotType.Weapon);
        Assert.Empty(marks);
        marks.Fill(grid, board, EquipSlotType.Item);
        Assert.Equal(EquipSlot.MAX_ITEM_SLOTS, marks.Count);

        var choice = CmpPopupEquipSlot.Spawn(board);
        choice.SetContent(Wearer.GetEquipSlotsOfType(EquipSlotType.Item)[open], 0);
        Assert.True(choice.isLocked);
        Assert.Equal(("slot_bundle0", $"{open + 1}", null), (Seen(choice, "Frame"), Seen(choice, "SlotNumber"), Seen(choice, "Icon")));
        Assert.Empty(game.Complaints);
    }
}
