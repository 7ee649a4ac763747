using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Items;

/// <summary>Dismantling gear, and upgrading tools.</summary>
public sealed class SmithTests : PageTest
{
    const int Axe = 4;

    static int Scrap => PlayerManager.GetItemInstance(60)?.count ?? 0;

    void OfferScrapping(GearInstance gear)
    {
        UI.ShowGearDetailsPopup(gear, Wearer, showSell: true, showReroll: false, showUpgrade: true, showBuyButton: false, null);
        Opened(UISubType.PopupGearDetails);
    }

    [Fact]
    public void Scrap_from_gear_is_saved_even_if_the_animation_is_interrupted()
    {
        var axe = Own(Axe);
        axe.EquipOnCurrentClass();
        OfferScrapping(axe);
        game.Tap("PopupGearDetails/Scrap");
        Opened(UISubType.PopupRecycleGear);
        Assert.Equal(Game.TEXT("ui_recycle_gear_popup_message_currently_equipped"), Seen("Message"));
        game.Tap("PopupRecycleGear/RecycleButton");
        game.Steps(5);
        game.Tap(Key.Escape);
        Assert.True(UI.IsPopupActive(UISubType.PopupRecycleGear));
        var scrap = Scrap;
        Assert.InRange(scrap, 1, 3);
        Restart();
        Assert.Equal((null, scrap), (PlayerManager.GetGearById(Axe), Scrap));
        Assert.NotNull(Wearer.GetWeapon());
    }

    [Fact]
    public void The_scrap_popup_warns_about_worn_gear_and_about_a_full_stack()
    {
        var most = DefManager.GetItemDef(60)!.maxQuantity;
        PlayerManager.AddItems(new ItemInst { itemDefId = 60, count = most }, setNewFlag: false, tryToEquip: false, refreshEquipCount: true);
        UI.ShowRecycleGearPopup(Wearer.GetWeapon()!, null);
        Opened(UISubType.PopupRecycleGear);
        Assert.Equal(Game.TEXT("ui_recycle_gear_popup_message_equipped_max_stack"), Seen("Message"));
        game.Tap(Key.Escape);
        Closed();
        UI.ShowRecycleGearPopup(Own(Axe), null);
        Opened(UISubType.PopupRecycleGear);
        Assert.Equal(Game.TEXT("ui_recycle_gear_popup_max_stack").Replace("{ITEM_NAME}", DefManager.GetItemDef(60)!.LocalizedName), Seen("Message"));
        game.Tap("PopupRecycleGear/RecycleButton");
        game.Until(() => Seen("CollectButton") is not null);
        Assert.Equal((Game.TEXT("ui_recycle_gear_popup_nothing"), most), (Seen("Message"), Scrap));
        game.Tap(Key.Escape);
        Closed();
    }

    [Fact]
    public void A_tool_cannot_be_upgraded_above_the_level_of_the_hero()
    {
        var tool = DefManager.GetToolDef(0)!.MakeNew();
        PlayerManager.AddToolInstance(tool, false);
        PlayerManager.ModifyGold(10000, false);
        Wearer.level = 2;
        var answers = new List<bool>();
        for (var i = 0; i < 2; i++)
        {
            ServerManager.SendRequest(
                new UpgradeRequest
                {
                    function = "PlayerService.UpgradeRequest",
                    upgradeType = UpgradeType.Tool,
                    defId = 0,
                },
                json => answers.Add(ServerManager.GetResponseOfType(json, out UpgradeResponse reply) && reply.success),
                _ => answers.Add(false)
            );
            game.Steps(4);
        }
        Assert.Equal([true, false], answers);
        Assert.Equal((2, false), (tool.level, tool.CanUpgrade()));
    }

    [Fact]
    public void The_last_weapon_cannot_be_scrapped()
    {
        OfferScrapping(Wearer.GetWeapon()!);
        Assert.Null(Seen("Scrap"));
        game.Tap(Key.Escape);
        Closed();
        UI.ShowRecycleGearPopup(Wearer.GetWeapon()!, null);
        Opened(UISubType.PopupRecycleGear);
        game.Tap("PopupRecycleGear/RecycleButton");
        game.Steps(5);
        Assert.Equal((Game.TEXT("ui_request_failed_body"), ""), (Seen("Message"), Seen("CollectButton") ?? ""));
        Assert.NotNull(Wearer.GetWeapon());
        game.Tap(Key.Escape);
        Closed();
    }

    [Fact]
    public void A_tool_upgrade_costs_its_price_and_its_page_leads_back()
    {
        PlayerManager.AddToolInstance(DefManager.GetToolDef(0)!.MakeNew(), false);
        Wearer.level = 10;
        PlayerManager.ModifyGold(200, false);
        UI.ShowToolDetailsPopup(PlayerManager.GetToolInst(0)!);
        Opened(UISubType.PopupToolDetails);
        game.Tap("PopupToolDetails/Upgrade");
        game.Until(() => IsUp(UISubType.SubScreenUpgrade));
        game.Tap(Part("Buy"));
        game.Tap(Part("Buy"));
        game.Seconds(2);
        Assert.Equal((2, 50), (PlayerManager.GetToolInst(0)!.level, PlayerManager.Gold));
        // The next upgrade is too expensive, and the player is offered the missing gold.
        game.Tap(Part("Buy"));
        Opened(UISubType.PopupNotEnoughGold);
        game.Tap(Key.Escape);
        game.Until(() => IsUp(UISubType.SubScreenUpgrade));
        game.Tap(Key.Escape);
        game.Until(() => IsUp(UISubType.SubScreenPlayer_V3));
        Restart();
        Assert.Equal((2, 50), (PlayerManager.GetToolInst(0)!.level, PlayerManager.Gold));
    }

    [Fact]
    public void An_ability_is_upgraded_in_the_upgrade_window_for_the_shown_price()
    {
        Wearer.level = 10;
        var ability = new AbilityInst
        {
            abilityDefId = DefManager.GetAllAbilityDefs()[0].id,
            classDefId = Wearer.classDefId,
            level = 1,
        };
        Wearer.AddAbilityInst(ability, false);
        var (level, price) = (ability.level, ability.UpgradeCost);
        PlayerManager.ModifyGold(price + 1, false);
        var gold = PlayerManager.Gold;
        UI.ShowUpgradeSubscreen(new UpgradeSubScreenRequest(Wearer.GetAbilityInventoryItem(ability.abilityDefId)!, ability));
        game.Until(() => IsUp(UISubType.SubScreenUpgrade));
        Assert.Equal($"{price}", Says("BuyVal"));
        game.Tap(Part("Buy"));
        game.Seconds(2);
        Assert.Equal((level + 1, gold - price, $"{ability.UpgradeCost}"), (ability.level, PlayerManager.Gold, Says("BuyVal")));
    }
}
