using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Items;

/// <summary>The cards of the inventory, and the effects of their buttons.</summary>
public sealed class CardTests : WidgetTest
{
    readonly List<bool> changes = [];

    public CardTests() => CmpInventoryItem.OnChanged += changes.Add;

    CmpInventoryItem Card(IInventoryItem thing)
    {
        var card = CmpInventoryItem.Spawn(board);
        card.SetContent(thing, 0);
        return card;
    }

    static void Rich(int gold) => PlayerManager.ModifyGold(gold - PlayerManager.Gold, true);

    static string Buttons(CmpInventoryItem card) =>
        string.Join(
            " ",
            new[] { "EquipButton", "GearSellButton", "UpgradeButton", "UnlockButton", "ClassSwitchButton", "ItemBuyMoreButton" }.Where(button =>
                Seen(card, button) is not null
            )
        );

    static T Asked<T>()
        where T : UIRequest => Assert.IsType<T>(UI.PopupRequests.Dequeue());

    [Fact]
    public void A_tool_shows_the_cooldown_that_it_has_in_a_run()
    {
        var tool = DefManager.GetToolDef(0)!.MakeNew();
        PlayerManager.AddToolInstance(tool, true);
        var usual = DefManager.GetToolModDef<ToolModDef>(tool.equippedModDefId)!.cooldown;
        Game.player.AddRunBonus(new RawAttributeBonus(Attrib.RangedToolCooldownDecrease, 50, 0, false));
        Assert.Equal($"{usual / 2}", Seen(Card(tool), "ToolCooldown"));
    }

    [Fact]
    public void Each_kind_of_inventory_card_has_its_own_buttons()
    {
        Own(Gear(1, Rarity.Rare, 3));
        PlayerManager.AddItems(new ItemInst { itemDefId = 7, count = 2 }, setNewFlag: false, tryToEquip: true, refreshEquipCount: true);
        var tool = DefManager.GetToolDef(0)!.MakeNew();
        PlayerManager.AddToolInstance(tool, true);
        Wearer.level = 2;
        Wearer.TryAddingAbilities([6], false);
        var abilities = Wearer.GetAllAbilityInventoryItems();
        var later = abilities.MaxBy(ability => ability.def.playerReqLevel)!;
        (IInventoryItem Thing, string Buttons, int Height)[] cases =
        [
            (Wearer.GetWeapon()!, "UpgradeButton", 40),
            (PlayerManager.GetGearById(1)!, "EquipButton GearSellButton", 40),
            (PlayerManager.GetItemInstance(7)!, "ItemBuyMoreButton", 40),
            (new ItemInst { itemDefId = 8, count = 1 }, "EquipButton", 40),
            (tool, "UpgradeButton", 65),
            (Wearer.GetAbilityInventoryItem(6)!, "EquipButton UpgradeButton", 40),
            (abilities.Find(ability => ability.def.id != 6 && ability.def.playerReqLevel <= 1)!, "UnlockButton", 40),
            (later, "", 40),
            (PlayerManager.PlayerClassDef!, "", 40),
            (DefManager.GetCharacterDefForClass(CharacterClass.Mage)!, "", 40),
        ];
        var card = Card(cases[0].Thing);
        foreach (var (thing, buttons, height) in cases)
        {
            card.SetContent(thing, 0);
            Assert.Equal((thing, buttons, height), (thing, Buttons(card), card.Height));
        }
        Assert.NotEqual("", Seen(card, "ClassUnlockCondition"));
        card.SetContent(later, 0);
        Assert.Contains($"{later.def.playerReqLevel}", Seen(card, "AbilityUnlockCondition"));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Gear_is_equipped_upgraded_and_sold_from_its_card_for_the_shown_price()
    {
        var (old, better) = (Wearer.GetWeapon()!, Gear(1, Rarity.Rare, 3));
        Own(better);
        var card = Card(better);
        Press(card, "EquipButton");
        Assert.Same(better, Wearer.GetWeapon());
        Assert.Equal("frame_blue", Seen(card, "Bg"));

        Press(card, "UpgradeButton");
        Assert.Equal((3, better.GetUpgradeGoldCost()), (better.level, Asked<UINotEnoughGoldPopupRequest>().goldAmount));
        var cost = better.GetUpgradeGoldCost();
        Rich(cost);
        Press(card, "UpgradeButton");
        Assert.Equal((4, 1, 0, false), (better.level, better.upgradeLevel, PlayerManager.Gold, better.activeServerRequest));

        var selling = Card(old);
        var price = old.GetGoldSellCost();
        Press(selling, "GearSellButton");
        var question = Asked<ConfirmRequest>();
        Assert.Contains($"{price}", question.body);
        Assert.Equal(0, PlayerManager.Gold);
        question.confirmCallBack!();
        question.confirmCallBack!();
        Assert.Equal((price, null), (PlayerManager.Gold, PlayerManager.GetGearById(old.gearDefId)));
        Assert.DoesNotContain(true, changes);
        game.Seconds(1);
        Assert.Contains(true, changes);
    }

    [Fact]
    public void A_class_whose_weapon_is_sold_takes_the_one_that_does_the_most_damage()
    {
        const int MoonStaff = 3,
            Riverblade = 12;
        var other = new CharacterClassInst { classDefId = CharacterClass.Warrior, level = 1 };
        PlayerManager.AddClassInstance(other);
        Own(Gear(1), Gear(MoonStaff), Gear(Riverblade));
        other.Equip(EquipSlotType.Weapon, 0, 1);
        PopupGearDetails.SellGear(PlayerManager.GetGearById(1)!, null);
        Assert.Equal(Riverblade, other.GetWeapon()!.gearDefId);
    }

    [Fact]
    public void An_ability_is_learnt_and_raised_for_gold_alone()
    {
        var ability = Wearer.GetAllAbilityInventoryItems().Find(entry => entry.def.playerReqLevel <= 1 && Wearer.GetAbilityInstance(entry.def.id) is null)!;
        var (card, price) = (Card(ability), ability.def.UnlockCost);
        Rich(price - 1);
        Press(card, "UnlockButton");
        Assert.Equal(("UnlockAbility", 1), Asked<UINotEnoughGoldPopupRequest>() is var asked ? (asked.fromUi, (int)asked.goldAmount) : default);
        Assert.Null(Wearer.GetAbilityInstance(ability.def.id));

        Rich(price);
        asked.retryPurchaseCallback!();
        var learnt = Wearer.GetAbilityInstance(ability.def.id)!;
        Assert.Equal((1, true, 0), (learnt.level, learnt.isNew, PlayerManager.Gold));
        Assert.True(PopupNewThing.WaitsFor(UISubType.ScreenGame));
        UI.PopupRequests.Clear();

        Wearer.Equip(EquipSlotType.Ability, 0, ability.def.id);
        card.Refresh();
        Assert.NotNull(Seen(card, "NewNotif"));
        Press(card, "UpgradeButton");
        Assert.Equal((1, 0), (learnt.level, PlayerManager.Gold));
        Asked<UINotEnoughGoldPopupRequest>();
        learnt.level = ability.def.maxUpgradeLevel - 1;
        Rich(learnt.UpgradeCost + 5);
        card.UpgradeAbility();
        card.UpgradeAbility();
        Assert.Equal((true, 5), (learnt.MaxLevel, PlayerManager.Gold));
        Assert.Equal("", Buttons(card));
    }

    [Fact]
    public void A_card_purchase_is_paid_once_and_a_lost_connection_leaves_no_card_busy()
    {
        var tool = DefManager.GetToolDef(0)!.MakeNew();
        PlayerManager.AddToolInstance(tool, true);
        PlayerManager.AddItems(new ItemInst { itemDefId = 7, count = 2 }, setNewFlag: false, tryToEquip: true, refreshEquipCount: true);
        var potions = PlayerManager.GetItemInstance(7)!;
        Wearer.level = 10;
        Wearer.TryAddingAbilities([6], false);
        var (toolCard, potionCard) = (Card(Wearer.GetAbilityInventoryItem(6)!), Card(potions));
        toolCard.SetContent(tool, 0);
        Rich(10000);
        tool.ToolDef!.upgradeData.GetCurrencyAndCost(1, out _, out var toolCost);

        toolCard.UpgradeTool();
        toolCard.UpgradeTool();
        potionCard.BuyMoreItems();
        Assert.Equal(("", ""), (Buttons(toolCard), Buttons(potionCard)));
        game.Steps(4);
        Assert.Equal((2, 3, 10000 - toolCost - potions.Def!.cost), (tool.level, potions.count, PlayerManager.Gold));
        Assert.Contains(UI.labelOverlay!.Object.GetAllInChildren<UILabel>(), label => label.Text == Game.TEXT("ui_common_level").Replace("{LEVEL}", "2"));
        Assert.Equal(("UpgradeButton", "ItemBuyMoreButton"), (Buttons(toolCard), Buttons(potionCard)));

        ServerManager.gateway = null;
        toolCard.UpgradeTool();
        potionCard.BuyMoreItems();
        game.Steps(4);
        Assert.Equal((2, 3, false, false), (tool.level, potions.count, UpgradeRequest.inRequest, potions.activeServerRequest));
        Assert.Equal(("UpgradeButton", "ItemBuyMoreButton"), (Buttons(toolCard), Buttons(potionCard)));
        Assert.Null(Seen(toolCard, "Spinner"));
    }

    [Fact]
    public void A_tool_modification_can_be_equipped_once_the_tool_has_its_level()
    {
        var tool = DefManager.GetToolDef(0)!.MakeNew();
        PlayerManager.AddToolInstance(tool, true);
        var (easy, hard) = (
            DefManager.GetToolModDef<ToolModDef>(tool.ToolDef!.modificationDefIds[1])!,
            DefManager.GetToolModDef<ToolModDef>(tool.ToolDef.modificationDefIds[^1])!
        );
        tool.level = easy.unlockLevel;
        Card(tool);
        var tiles = board.Object.GetAllInChildren<Transform>(false).Where(item => item.Name == "CmpToolMod").ToList();
        Assert.Equal(tool.ToolDef.modificationDefIds.Length, tiles.Count);

        tiles[^1].GetChild(0).Object.Get<OrvButton>()!.OnClick();
        Assert.NotEqual(hard.id, tool.equippedModDefId);
        tiles[1].GetChild(0).Object.Get<OrvButton>()!.OnClick();
        Assert.Equal(easy.id, tool.equippedModDefId);
    }

    [Fact]
    public void Inventory_lists_show_equipped_gear_first_and_scroll_only_when_needed()
    {
        var view = new SceneObject("View", board);
        view.Add<UIPanel>().Clip = new(0, 0, 160, 160);
        var (scroll, grid) = (view.Add<UIScrollView>(), new SceneObject("Grid", view.Transform).Add<UIGrid>());
        var worn = Wearer.GetWeapon()!;
        Own(Gear(1, Rarity.Rare, 9), Gear(2, Rarity.Legendary), Gear(3, Rarity.Rare, 2));
        List<IInventoryItem> things = PlayerManager.GetGearInventoryOfType(GearType.Weapon);
        List<CmpInventoryItem> cards = [];
        foreach (var scrolls in new[] { false, true })
        {
            cards.Fill(things, grid.Transform, grid, scroll, null);
            Assert.Equal([worn.gearDefId, 2, 1, 3], cards.Take(4).Select(card => card.gear!.gearDefId));
            Assert.All(cards, card => Assert.Equal(scrolls, Part<UIDragScrollView>(card, "Bg").Enabled));
            things.Add(Gear(4, Rarity.Basic));
        }
        cards.Fill([], grid.Transform, grid, scroll, null);
        Assert.Equal(1, grid.CellHeight);
    }
}
