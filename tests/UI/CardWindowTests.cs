using Emberway.Engine;

namespace Emberway.Tests.Views;

/// <summary>Windows that show details of one card in a list.</summary>
public sealed class CardWindowTests : PopupTest
{
    CmpInventoryItem[] List(IEnumerable<IInventoryItem> things)
    {
        var parent = new SceneObject("Cards", UI.Main_T).Transform;
        parent.LocalPosition = new(0, 1000, 0);
        return
        [
            .. things.Select(
                (thing, i) =>
                {
                    var card = CmpInventoryItem.Spawn(parent);
                    card.SetContent(thing, i);
                    return card;
                }
            ),
        ];
    }

    CmpInventoryItem[] Items(params (int Id, int Count)[] stacks)
    {
        foreach (var (id, count) in stacks)
            PlayerManager.AddItems(new ItemInst { itemDefId = id, count = count }, setNewFlag: true, tryToEquip: false, refreshEquipCount: true);
        return List(stacks.Select(stack => PlayerManager.GetItemInstance(stack.Id)!));
    }

    [Fact]
    public void Arrows_of_an_item_popup_cycle_through_the_list_and_clear_the_new_marks()
    {
        var cards = Items((0, 3), (2, 1), (9, 5));
        cards[0].ItemDetails();
        Opened(UISubType.PopupItemDetails);
        game.Seconds(0.5f);
        foreach (var (arrow, id) in new[] { ("RightArrow", 2), ("RightArrow", 9), ("RightArrow", 0), ("LeftArrow", 9) })
        {
            game.Tap($"PopupItemDetails/{arrow}");
            Assert.Equal(DefManager.GetItemDef(id)!.LocalizedName, Seen("ItemName"));
        }
        Assert.All(cards, card => Assert.False(card.itemInst!.isNew));
        game.Tap(Key.Escape);
        Closed();
        UI.ShowItemDefDetailsPopup(61);
        Opened(UISubType.PopupItemDetails);
        Assert.Equal((null, null, true), (Seen("RightArrow"), Seen("SellButton"), Seen("OwnedValue")!.Contains(Colors.HEX_RedCantUse)));
    }

    [Fact]
    public void A_stack_of_items_is_sold_completely_after_a_confirmation()
    {
        var cards = Items((0, 3), (2, 1));
        var price = 3 * cards[0].itemInst!.GetMerchantSellCost();
        foreach (var (answer, gold) in new[] { ("No", 0), ("Yes", price) })
        {
            cards[0].ItemDetails();
            Opened(UISubType.PopupItemDetails);
            Assert.Equal($"+{price}", Seen("SellButtonAmount"));
            game.Tap("PopupItemDetails/SellButton");
            Opened(UISubType.PopupConfirm);
            game.Tap($"PopupConfirm/{answer}");
            Closed();
            Assert.Equal((gold, gold > 0), (PlayerManager.Gold, PlayerManager.GetItemInstance(0) is null));
        }
    }

    [Fact]
    public void The_popup_of_an_item_for_sale_has_only_a_buy_button()
    {
        var bought = 0;
        UI.ShowItemDefDetailsPopup(9, () => bought++, "1200", CurrencyType.Gold, "x5");
        Opened(UISubType.PopupItemDetails);
        Assert.Equal(("1,200", "x5", null), (Seen("BuyButtonLabel"), Seen("ItemQuantity"), Seen("SellButton")));
        Assert.Equal(UILabelColorType.Red, Run.TestGame.Find("PopupItemDetails/BuyButtonLabel").Get<OrvLabel>()!.newStyle.color);
        game.Tap("PopupItemDetails/BuyButton");
        Closed();
        Assert.Equal(1, bought);
    }

    [Fact]
    public void An_ability_upgrade_in_its_popup_costs_exactly_its_price()
    {
        var def = DefManager.GetAbilityDef(4)!;
        Wearer.AddAbilityInst(
            new AbilityInst
            {
                classDefId = Wearer.classDefId,
                abilityDefId = def.id,
                level = 1,
            },
            false
        );
        var owned = Wearer.GetAbilityInstance(def.id)!;
        Wearer.Equip(EquipSlotType.Ability, 0, def.id);
        PlayerManager.ModifyGold(owned.UpgradeCost, false);
        var cards = List(Wearer.GetAllAbilityInventoryItems());
        cards.Single(card => card.ability!.def == def).AbilityDetails();
        Opened(UISubType.PopupAbilityDetails);
        game.Tap("PopupAbilityDetails/Upgrade");
        Assert.Equal((2, 0, $"{owned.UpgradeCost}"), (owned.level, PlayerManager.Gold, Seen("UpgradeCost")));
        game.Tap("PopupAbilityDetails/Upgrade");
        Opened(UISubType.PopupNotEnoughGold);
        Assert.Equal(2, owned.level);
        game.Tap(Key.Escape);
        Closed();
        owned.level = def.maxUpgradeLevel;
        cards.Single(card => card.ability!.def == def).AbilityDetails();
        Opened(UISubType.PopupAbilityDetails);
        Assert.Null(Seen("Upgrade"));
    }

    [Fact]
    public void Viewing_a_class_changes_nothing_and_choosing_it_is_saved()
    {
        PlayerManager.AddClassInstance(Game.NewClass(CharacterClass.Warrior));
        var cards = List(DefManager._classDefs.Values);
        cards[0].ClassDetails();
        Opened(UISubType.PopupClassDetails);
        Assert.Null(Seen("ClassSwitchButton"));
        game.Seconds(0.5f);
        game.Tap("PopupClassDetails/LeftArrow");
        Assert.Contains("16", Seen("Requirements"));
        Assert.Null(Seen("ClassSwitchButton"));
        game.Tap("PopupClassDetails/RightArrow");
        game.Tap("PopupClassDetails/RightArrow");
        Assert.Equal(CharacterClass.Adventurer, (CharacterClass)PlayerManager.displayData.classDefId);
        game.Tap("PopupClassDetails/ClassSwitchButton");
        Assert.Equal((CharacterClass.Warrior, null), (PlayerManager.CurrentCharacterClass, Seen("ClassSwitchButton")));
        Restart();
        Assert.Equal(CharacterClass.Warrior, PlayerManager.CurrentCharacterClass);
    }

    [Fact]
    public void An_item_is_equipped_in_one_open_slot_and_the_popup_closes()
    {
        var equipped = 0;
        var item = Items((0, 3))[0].itemInst!;
        UI.ShowEquipSlotPopup(item, EquipSlotType.Item, () => equipped++);
        Opened(UISubType.PopupEquipSlots);
        var slots = UI.activePopup!.Object.GetAllInChildren<UILabel>(false)
            .Where(label => label.Name == "SlotNumber")
            .ToDictionary(label => label.Text, label => label.Transform.Parent!.Object.Find("Frame")!.Get<OrvButton>()!);
        Assert.Equal(["4", "3", "2", "1"], slots.Keys);
        slots["3"].OnClick();
        Assert.False(item.IsEquipped(Wearer));
        slots["2"].OnClick();
        slots["1"].OnClick();
        game.Tap(Key.Escape);
        Assert.Equal((1, 1, UIBase.State.Active), (equipped, Wearer.GetEquipSlotIndex(item), UI.activePopup!.state));
        Closed();
    }
}
