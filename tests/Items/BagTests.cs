using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.Items;

/// <summary>The things that a player has won, used with taps and drags only.</summary>
public sealed class BagTests : PageTest
{
    const UISubType Bags = UISubType.SubScreenPlayer_V3;
    const int Axe = 4;
    const int Charm = 403;

    static float Attack => Game.player.attributes.GetAttributeValue(Attrib.Damage);

    static SceneObject On(IInventoryItem thing, string part) =>
        CmpInventoryItem.Of(thing)!.gameObject.GetAllInChildren<Transform>().Find(child => child.Name == part)!.Object;

    void Open(string tab)
    {
        Open("CharacterButton", Bags);
        game.Tap(Part(tab));
        game.Seconds(0.5f);
    }

    void Answer(UISubType popup, string button)
    {
        Opened(popup);
        game.Tap($"{popup}/{button}");
    }

    [Fact]
    public void Gear_equipped_and_upgraded_from_its_card_strengthens_the_hero()
    {
        var axe = Own(Axe);
        PlayerManager.ModifyGold(1000, true);
        Open("WeaponTab");
        game.Tap(On(axe, "EquipButton"));
        var (attack, price) = (Attack, axe.GetUpgradeGoldCost());
        game.Tap(On(axe, "UpgradeButton"));
        Assert.True(Attack > attack);
        Restart();
        Assert.Equal((Axe, 1, 1000 - price), (Wearer.GetWeapon()!.gearDefId, Wearer.GetWeapon()!.upgradeLevel, PlayerManager.Gold));
    }

    [Fact]
    public void A_list_that_shows_one_of_its_cards_stays_between_its_ends()
    {
        foreach (var weapon in DefManager.GetGearDefsOfType(GearType.Weapon).Take(8))
            Own(weapon.id);
        Open("WeaponTab");
        var first = CmpInventoryItem.Of(Wearer.GetWeapon()!)!;
        var top = first.transform.Position.Y;
        CmpInventoryItem.Of(PlayerManager.GetGearById(DefManager.GetGearDefsOfType(GearType.Weapon)[7].id)!)!.BringIntoSight();
        Assert.NotEqual(top, first.transform.Position.Y, 0.01f);
        first.BringIntoSight();
        Assert.Equal(top, first.transform.Position.Y, 0.001f);
    }

    [Fact]
    public void Items_removed_from_the_game_cause_no_errors_and_stay_in_the_save()
    {
        const int gone = 9999;
        PlayerManager.AddItems(new ItemInst { itemDefId = gone, count = 2 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        PlayerManager.AddToolInstance(new ToolInst { toolDefId = gone, level = 1 }, false);
        Wearer.GetEquipSlotsOfType(EquipSlotType.Item)[0].defId = Wearer.GetEquipSlotsOfType(EquipSlotType.Accessory)[0].defId = gone;
        PlayerManager.SavePlayerData(toCloud: false);
        Restart();
        game.Tap("CharTab");
        game.Seconds(1);
        Open("ItemTab");
        game.Tap(Part("ToolTab"));
        game.Seconds(0.5f);
        UI.CloseActiveSubscreenOrPopup();
        game.Seconds(1);
        game.Tap("BattleTab");
        game.Seconds(1);
        game.SetOut();
        game.UntilInRun();
        game.Until(() => !ScreenHUD.instance!.inScreenTransition);
        Assert.DoesNotContain(TestGame.Find("ScreenHUD/ItemGrid").GetAllInChildren<OrvButton>(false), button => button.ActiveAndEnabled);
        LootDroplet.TakeItem(new ItemInst { itemDefId = 9, count = 1 });
        Assert.Equal(9, Wearer.GetInstanceIdForSlot(EquipSlotType.Item, 0));
        Assert.True(Wearer.HasOpenEquipSlot(EquipSlotType.Accessory, out _));
        Assert.Empty(game.Complaints);
        PlayerManager.SavePlayerData(toCloud: false);
        var saved = Game.LoadPlatformData().playerData;
        Assert.Equal((2, 1), (saved.itemData.First(item => item.itemDefId == gone).count, saved.tools.First(tool => tool.toolDefId == gone).level));
    }

    [Fact]
    public void Gear_that_was_sold_cannot_be_used_while_its_coins_fly()
    {
        var axe = Own(Axe);
        Open("WeaponTab");
        game.Tap(On(axe, "GearSellButton"));
        Answer(UISubType.PopupConfirm, "Yes");
        game.Until(() => IsUp(Bags));
        CmpInventoryItem.Changed(false);
        game.Tap(On(axe, "Bg"));
        Assert.False(On(axe, "EquipButton").ActiveSelf || UI.IsShowingPopup());
        game.Until(() => CmpInventoryItem.Of(axe) is null);
        Assert.Equal(axe.GetGoldSellCost(), PlayerManager.Gold);
    }

    [Fact]
    public void An_accessory_can_be_equipped_but_not_upgraded()
    {
        Open("AccessoryTab");
        Assert.True(Shows("NothingHere"));
        var charm = Own(Charm);
        CmpInventoryItem.Changed(true);
        game.Tap(On(charm, "EquipButton"));
        Answer(UISubType.PopupEquipSlots, "CmpPopupEquipSlot");
        game.Until(() => IsUp(Bags));
        Assert.True(charm.IsEquipped(Wearer) && !On(charm, "UpgradeButton").ActiveSelf && !Shows("NothingHere"));
        game.Tap(On(charm, "Bg"));
        Opened(UISubType.PopupGearDetails);
        Assert.Null(Seen("Upgrade"));
        Assert.Contains(charm.GearDef.attribs[0].attribute.LocalizedNameEX(), Seen("GiftsLabel"));
    }

    [Fact]
    public void The_top_bar_shows_the_level_of_the_chosen_class()
    {
        PlayerManager.AddClassInstance(new CharacterClassInst { classDefId = CharacterClass.Warrior, level = 4 });
        Open("ClassTab");
        game.Tap(On(DefManager.GetCharacterDefForClass(CharacterClass.Warrior)!, "ClassSwitchButton"));
        Assert.Equal("4", TestGame.Find("HeroLv_L").Get<UILabel>()!.Text);
    }

    [Fact]
    public void The_chest_list_can_be_dragged_between_its_chests()
    {
        for (var id = 1; id <= 40; id++)
            PlayerManager.AddChestInstance(
                new ChestInst
                {
                    id = id,
                    defId = 0,
                    level = 3,
                    areaId = 1,
                }
            );
        Open("ChestTab");
        // Moves the grid so that the middle of the background lies between two columns.
        Part("ChestGrid").Transform.LocalPosition += new System.Numerics.Vector3(16, 0, 0);
        var before = Part("ChestGrid").Transform.Position.Y;
        game.Press($"{Bags}/InventoryBg");
        Assert.Equal("InventoryBg", UIPointer.Pressed!.Name);
        game.Move(new(0, 20));
        game.Move(new(0, 20));
        Assert.True(Part("ChestGrid").Transform.Position.Y > before);
    }

    [Fact]
    public void A_ready_chest_gives_its_contents_and_leaves_the_list()
    {
        PlayerManager.AddChestInstance(
            new ChestInst
            {
                id = 1,
                defId = 0,
                level = 3,
                areaId = 1,
                openedAfterUnixTime = 1,
            }
        );
        Open("ChestTab");
        game.Tap(Part("CmpInventorySlot"));
        Answer(UISubType.PopupChestDetails, "OpenButton");
        Opened(UISubType.PopupBonusCollected);
        for (var presses = 0; presses < 20 && !IsUp(Bags); presses++)
        {
            game.Tap(Key.Escape);
            game.Seconds(1);
        }
        Assert.True(Shows("NoChests") && PlayerManager.Gold > 0);
        Assert.Empty(game.Complaints);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Gear_can_be_deleted_unless_it_is_the_last_weapon(bool hasAnother)
    {
        var gear = hasAnother ? Own(Axe) : Wearer.GetWeapon()!;
        bool? deleted = null;
        PopupGearDetails.ShowDeleteGearPopup(gear, () => deleted = true, () => deleted = false);
        Answer(UISubType.PopupConfirm, "Yes");
        game.Until(() => deleted is not null);
        Assert.Equal((hasAnother, hasAnother), (deleted, PlayerManager.GetGearById(gear.gearDefId) is null));
    }

    [Fact]
    public void Gear_that_the_player_does_not_delete_is_shown_again()
    {
        var gear = Own(Axe);
        UI.ShowGearDetailsPopup(gear, Wearer, showSell: false, showReroll: false, showUpgrade: false, showBuyButton: false, null);
        Opened(UISubType.PopupGearDetails);
        var details = (PopupGearDetails)UI.GetPopup(UISubType.PopupGearDetails)!;
        details.Close();
        PopupGearDetails.ShowDeleteGearPopup(gear, details.GearDeletedCallback, details.GearDeleteCancelledCallback);
        Answer(UISubType.PopupConfirm, "No");
        Opened(UISubType.PopupGearDetails);
        Assert.NotNull(Seen("Upgrade"));
    }
}
