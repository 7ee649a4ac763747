using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Debug;

public sealed class DebugShopTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    void OpenShop(int gold, int gems)
    {
        ScreenDebug.IsDeveloper = true;
        PlayerManager.ModifyGold(gold - PlayerManager.Gold, allowGoldOverCap: true);
        PlayerManager.ModifyGems(gems - PlayerManager.Gems);
        UI.ShowSubScreen(UISubType.SubScreenDebugShop);
        game.Until(() => UI.activeSubscreen is { state: UIBase.State.Active });
    }

    void Buy(StoreItemType type)
    {
        var index = DefManager.GetAllStoreItems().FindIndex(item => item.type == type);
        game.Tap(TestGame.Find("StoreItemsGrid").GetAllInChildren<OrvButton>().ElementAt(index).Object);
    }

    [Fact]
    public void A_purchase_in_the_debug_shop_is_paid_once_and_shown()
    {
        OpenShop(200, 20);
        var (gear, items) = (PlayerManager.GetGearCount(), DefManager.GetAllStoreItems()[0]);
        var before = PlayerManager.GetItemInstance(items.typeDefId)?.count ?? 0;
        Buy(StoreItemType.Item);
        Buy(StoreItemType.Tool);
        game.Until(() => UI.activePopup is PopupItemDetails { state: UIBase.State.Active });
        // The second click came before the first reply, and must not buy anything more.
        Assert.Equal((190, before + 1), (PlayerManager.Gold, PlayerManager.GetItemInstance(items.typeDefId)!.count));
        Leave();
        Buy(StoreItemType.RandomGearOfRarity);
        game.Until(() => UI.activePopup is PopupGearDetails { state: UIBase.State.Active });
        Assert.Equal((10, gear + 1), (PlayerManager.Gems, PlayerManager.GetGearCount()));
        Leave();
        Buy(StoreItemType.KeyItem);
        Assert.True(PlayerManager.keyItems.HasKeyItem(DefManager.GetAllStoreItems().Find(item => item.type == StoreItemType.KeyItem)!.typeDefId));
        Assert.Empty(game.Complaints);
    }

    void Leave()
    {
        game.Tap(Key.Escape);
        game.Until(() => !UI.IsBusyWithPopups());
        game.Steps(5);
    }

    [Fact]
    public void The_debug_shop_sells_nothing_unaffordable_or_unusable()
    {
        OpenShop(9, 0);
        Buy(StoreItemType.Item);
        game.Seconds(1);
        Assert.Equal((9, null), (PlayerManager.Gold, UI.activePopup));
        ((SubScreenDebugShop)UI.activeSubscreen!).PurchaseItem(DefManager.GetAllStoreItems()[0]);
        game.Until(() => UI.activePopup is PopupConfirm);
        Assert.Equal(9, PlayerManager.Gold);

        var otherClass = DefManager
            .GetAllItemDefs()
            .Find(def => def.subtype == ItemSubtype.AbilityBook && def.useRequiredClass != PlayerManager.CurrentCharacterClass)!;
        Assert.False(new StoreItemDef { type = StoreItemType.Item, typeDefId = otherClass.id }.CanPurchase());
        var odd = new StoreItemDef { type = StoreItemType.REUSE_0, typeDefId = 12 };
        Assert.Equal(("REUSE_0-12", true), (odd.GetItemName(), odd.CanPurchase()));
    }

    [Fact]
    public void Random_gear_costs_nothing_when_the_player_owns_every_piece()
    {
        OpenShop(0, 20);
        foreach (var def in DefManager.GetAllGearDefs())
            PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(def, Rarity.Basic, 1));
        Buy(StoreItemType.RandomGearOfRarity);
        game.Until(() => UI.activePopup is PopupConfirm);
        Assert.Equal(20, PlayerManager.Gems);
    }
}
