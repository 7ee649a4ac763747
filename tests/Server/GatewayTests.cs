/*
 * Sends requests to the service inside a running TestGame, then compares the reply with what
 * PlayerManager holds. Ask sends one request and advances the game until its reply has come. Many
 * tests repeat a request to show that it is refused or gives nothing the second time. Some call
 * StartAgain, which kills the game and opens another on the same folder, so that what was not
 * saved is lost before the values are compared.
 */
using Emberway.Tests.Run;

namespace Emberway.Tests.Server;

/// <summary>The replies of the in-process service about the player's things: everything is checked, paid, given and saved before the reply.</summary>
public sealed class GatewayTests : IDisposable
{
    /// <summary>
    /// StartAgain replaces game, while this field keeps the one from the constructor so that it can
    /// still be disposed.
    /// </summary>
    readonly TestGame first = new();
    TestGame game;

    public GatewayTests()
    {
        game = first;
        PlatformManager.saveData!.finishedTutorial = true;
        PlayerManager.ModifyGold(5000, true);
        PlayerManager.ModifyGems(500);
    }

    public void Dispose()
    {
        // Without a restart both fields hold the same object, so TestGame must accept being
        // disposed twice, and also after Kill.
        game.Dispose();
        first.Dispose();
    }

    /// <summary>
    /// A refusal arrives as a normal reply with success false, so tests can inspect it; the error
    /// handler fails the test at once. A reply that cannot be read as T leaves answer null, and the
    /// wait is not met.
    /// </summary>
    T Ask<T>(AuthenticatedServerRequest request)
        where T : BaseServerResponse, new()
    {
        T? answer = null;
        ServerManager.SendRequest(request, json => answer = ServerManager.GetResponseOfType<T>(json, out var reply) ? reply : null, Assert.Fail);
        // The reply must not come within SendRequest itself, but in a later step of the game.
        Assert.Null(answer);
        game.Until(() => answer is not null, 1);
        return answer!;
    }

    /// <summary>Starts again as if the process had been killed right after the reply.</summary>
    void StartAgain()
    {
        game.Kill();
        game = new TestGame(game.Folder);
    }

    static void Own(int itemId, int count) =>
        PlayerManager.AddItems(new ItemInst { itemDefId = itemId, count = count }, setNewFlag: false, tryToEquip: false, refreshEquipCount: true);

    static int Owned(int itemId) => PlayerManager.GetItemInstance(itemId)?.count ?? 0;

    [Fact]
    public void Loot_without_room_is_kept_until_the_player_has_chosen()
    {
        // The offer holds gear to keep, a chest that is left behind, gear that is turned into gold
        // when claimed, and gear that is sold before the claim.
        var (wanted, other, twin) = (
            DefManager.GenerateGearInstance(DefManager.GetGearDef(5)!, Rarity.Rare, 3),
            LootFinder.FindChest(Rarity.Rare, 1, false)!,
            DefManager.GenerateGearInstance(DefManager.GetGearDef(0)!, Rarity.Basic, 1)
        );
        var soldOnTheSpot = DefManager.GenerateGearInstance(DefManager.GetGearDef(6)!, Rarity.Basic, 1);
        PlayerManager.OfferLoot([wanted, other, twin, soldOnTheSpot]);
        PopupGearDetails.SellGear(soldOnTheSpot, null);
        // Read after the sale, so that the price of soldOnTheSpot is not part of the comparison
        // below.
        var gold = PlayerManager.Gold;

        // Of the four ids, wanted becomes gear 5 and twin is paid out at its sell price. The sold
        // gear and the unknown id 999 give nothing, and neither makes the request fail.
        var taken = Ask<SaveClaimedLootResponse>(new SaveClaimedLootRequest { claimedGearIds = [wanted.id, twin.id, soldOnTheSpot.id, 999] });
        // The first claim closes the whole offer, so wanted is not given twice and the chest that
        // was not chosen is gone.
        var again = Ask<SaveClaimedLootResponse>(new SaveClaimedLootRequest { claimedGearIds = [wanted.id], claimedChestIds = [other.id] });

        Assert.Equal([5], taken.newGear.Select(gear => gear.gearDefId));
        Assert.Empty(again.newGear.Cast<object>().Concat(again.newChests));
        Assert.Equal(gold + twin.GetGoldSellCost(), PlayerManager.Gold);
        Assert.Equal((Rarity.Rare, 0), (PlayerManager.GetGearById(5)!.rarity, PlayerManager.GetChestCount()));
    }

    [Fact]
    public void A_merchant_refuses_invalid_purchases_and_keeps_its_stock()
    {
        var visit = Ask<SyncMerchantResponse>(new OpenMerchantRequest { merchantId = 0 }).merchantData;
        Assert.NotEmpty(visit.gearInstances);
        // Leaves up to 100 seconds of an hour for the time that passes before the reply.
        Assert.InRange(visit.secondsUntilExpiry, 3500, 3600);
        var item = visit.itemInstances[0];
        // The price of the whole stack, which is bought in one purchase further down.
        var price = item.Def!.cost * item.count;
        var (gold, gems, owned) = (PlayerManager.Gold, PlayerManager.Gems, Owned(item.itemDefId));

        Assert.False(
            Ask<SyncMerchantResponse>(
                new BuyMerchantRequest
                {
                    merchantId = 0,
                    itemType = MerchantItemType.Item,
                    itemId = item.itemDefId,
                    count = item.count + 1,
                }
            ).success
        );
        // Multiplied by the cost, a negative count would give a negative price and so pay the
        // player.
        Assert.False(
            Ask<SyncMerchantResponse>(
                new BuyMerchantRequest
                {
                    merchantId = 0,
                    itemType = MerchantItemType.Item,
                    itemId = item.itemDefId,
                    count = -5,
                }
            ).success
        );
        Assert.Equal((gold, gems), (PlayerManager.Gold, PlayerManager.Gems));

        // Buying the full count empties the stack, so the item must be missing from the stock in
        // this reply.
        var bought = Ask<SyncMerchantResponse>(
            new BuyMerchantRequest
            {
                merchantId = 0,
                itemType = MerchantItemType.Item,
                itemId = item.itemDefId,
                count = item.count,
            }
        ).merchantData;
        var gear = visit.gearInstances[0];
        Assert.True(
            Ask<SyncMerchantResponse>(
                new BuyMerchantRequest
                {
                    merchantId = 0,
                    itemType = MerchantItemType.Gear,
                    itemId = gear.id,
                    count = 1,
                }
            ).success
        );
        // A piece of gear is sold once, so the same id is refused now although the purchase before
        // it succeeded.
        Assert.False(
            Ask<SyncMerchantResponse>(
                new BuyMerchantRequest
                {
                    merchantId = 0,
                    itemType = MerchantItemType.Gear,
                    itemId = gear.id,
                    count = 1,
                }
            ).success
        );
        // Gold and gems are added together, so the check holds whichever of the two each price was
        // taken from.
        Assert.Equal(gold + gems - price - gear.cost, PlayerManager.Gold + PlayerManager.Gems);
        Assert.DoesNotContain(bought.itemInstances, left => left.itemDefId == item.itemDefId);
        // The merchant's purse grows by the gold that the player spent; gems do not enter into it.
        Assert.Equal(
            visit.merchantGold + gold - PlayerManager.Gold,
            Ask<SyncMerchantResponse>(new OpenMerchantRequest { merchantId = 0 }).merchantData.merchantGold
        );

        StartAgain();
        Assert.Equal(owned + item.count, Owned(item.itemDefId));
        Assert.NotNull(PlayerManager.GetGearById(gear.gearDefId));
        // Opening the merchant after the restart continues the same visit: the stock is still one
        // piece of gear short and is not drawn anew.
        Assert.Equal(visit.gearInstances.Length - 1, Ask<SyncMerchantResponse>(new OpenMerchantRequest { merchantId = 0 }).merchantData.gearInstances.Length);
    }

    [Fact]
    public void A_merchant_pays_what_the_purse_allows_and_leaves_the_last_weapon()
    {
        var purse = Ask<SyncMerchantResponse>(new OpenMerchantRequest { merchantId = 0 }).merchantData.merchantGold;
        // The player's one weapon, so the sale is refused although the merchant would have a use
        // for the count of 1.
        var sword = PlayerManager.CurrentClassInst!.GetWeapon()!;
        Assert.False(
            Ask<SyncMerchantResponse>(
                new SellMerchantRequest
                {
                    merchantId = 0,
                    itemType = MerchantItemType.Gear,
                    itemId = sword.id,
                    count = 1,
                }
            ).success
        );
        // The player must own none of item 2 before this, since the end of the test expects
        // exactly 3 - 2 = 1 to be left.
        Own(2, 3);
        var (gold, worth) = (PlayerManager.Gold, PlayerManager.GetItemInstance(2)!.GetMerchantSellCost());

        Assert.False(
            Ask<SyncMerchantResponse>(
                new SellMerchantRequest
                {
                    merchantId = 0,
                    itemType = MerchantItemType.Item,
                    itemId = 2,
                    count = 4,
                }
            ).success
        );
        var sold = Ask<SyncMerchantResponse>(
            new SellMerchantRequest
            {
                merchantId = 0,
                itemType = MerchantItemType.Item,
                itemId = 2,
                count = 2,
            }
        ).merchantData;

        // The worth of two items moves from the purse to the player; the refused sale of four has
        // moved nothing.
        Assert.Equal((purse - 2 * worth, gold + 2 * worth, 1), (sold.merchantGold, PlayerManager.Gold, Owned(2)));
    }

    [Fact]
    public void The_trader_accepts_each_trade_only_as_often_as_offered()
    {
        var offers = Ask<LoadRuzadoDataResponse>(new LoadRuzadoDataRequest()).ruzadoData;
        var (trade, def) = (offers.trades[0], DefManager.ruzadoDefFile.GetTradeDef(offers.trades[0].defId)!);
        var request = () => new RuzadoTradeRequest { tradeId = offers.tradeId, tradeDefId = def.id };
        // Refused because the player does not have the items to pay with yet.
        Assert.False(Ask<RuzadoTradeResponse>(request()).success);
        // Pays for one trade more than is offered, so that the last refusal comes from the limit
        // and not from missing items. With 3 trades left at 2 items each, the player gets 8 and
        // keeps 2.
        Own(def.itemId, def.itemCount * (trade.remaining + 1));
        var had = Owned(def.reward.defId);
        for (var i = 0; i < trade.remaining; i++)
            Assert.True(Ask<RuzadoTradeResponse>(request()).success);

        Assert.False(Ask<RuzadoTradeResponse>(request()).success);
        Assert.Equal((def.itemCount, had + trade.remaining * def.reward.amount), (Owned(def.itemId), Owned(def.reward.defId)));
        // The id of an earlier offer is answered with refreshed, which tells the client that its
        // offers are out of date.
        Assert.True(Ask<RuzadoTradeResponse>(new RuzadoTradeRequest { tradeId = offers.tradeId - 1, tradeDefId = def.id }).refreshed);
    }

    [Fact]
    public void A_mystery_chest_pays_once_and_is_removed()
    {
        var chest = Ask<CheckForMysteryChestDropResponse>(new CheckForMysteryChestDropRequest { type = MysteryChestType.SuperMystery }).mysteryChest!;
        Assert.NotEmpty(chest.rewards);
        // The chest must be opened by a new process, so it has to be in the save by the time the
        // drop is answered.
        StartAgain();
        var gold = PlayerManager.Gold;
        Assert.True(Ask<OpenMysteryChestResponse>(new OpenMysteryChestRequest { id = chest.id }).success);
        Assert.False(Ask<OpenMysteryChestResponse>(new OpenMysteryChestRequest { id = chest.id }).success);
        Assert.Equal(gold + chest.guaranteedGold, PlayerManager.Gold);

        // The bonus is a second payment for a chest that has been opened, and it too can be
        // collected once.
        var rewards = Ask<CollectMysteryChestBonusResponse>(new CollectMysteryChestBonusRequest { id = chest.id, collected = true }).rewardData;
        Assert.False(rewards.IsEmpty());
        Assert.Equal(gold + chest.guaranteedGold + rewards.gold, PlayerManager.Gold);
        Assert.False(Ask<CollectMysteryChestBonusResponse>(new CollectMysteryChestBonusRequest { id = chest.id, collected = true }).success);
    }

    [Fact]
    public void Achievements_letters_and_gold_expansions_are_paid_once()
    {
        // Enough progress for a claim. The reward is that of a single level, and the second claim
        // is refused.
        PlayerManager.playerAchievements.ModProgress(Achieve.NowYoureLearning, 1000);
        var gems = PlayerManager.Gems;
        Assert.True(Ask<ClaimAchievementResponse>(new ClaimAchievementRequest { achieveId = (int)Achieve.NowYoureLearning }).success);
        Assert.False(Ask<ClaimAchievementResponse>(new ClaimAchievementRequest { achieveId = (int)Achieve.NowYoureLearning }).success);
        Assert.Equal(gems + DefManager.GetAchieveDef((int)Achieve.NowYoureLearning)!.gemsPerLevel, PlayerManager.Gems);

        // The letter is put straight into the saved state of the local server. It names no
        // definition, and the expected gift is read from definition 0.
        PlatformManager.saveData!.playerData.localServer.mails.Add(new MailInstance { id = 1 });
        var gift = DefManager.GetMailDefById(0)!.rewards[0];
        Assert.True(Ask<RetrieveMailRewardsResponse>(new RetrieveMailRewardsRequest { mailId = 1 }).success);
        Assert.False(Ask<RetrieveMailRewardsResponse>(new RetrieveMailRewardsRequest { mailId = 1 }).success);
        Assert.Equal(gift.amount, PlayerManager.GetItemInstance(gift.defId)!.count);

        var (offers, gold) = (DefManager.iapShopData.goldExpansionDefs, PlayerManager.Gold);
        // The second expansion is refused while the first has not been bought. Gold was read
        // before this, so the last check also shows that both refusals cost nothing.
        Assert.False(Ask<PurchaseIAPKeyItemResponse>(new PurchaseIAPKeyItemRequest { iapId = offers[1].id }).success);
        Assert.True(Ask<PurchaseIAPKeyItemResponse>(new PurchaseIAPKeyItemRequest { iapId = offers[0].id }).success);
        Assert.False(Ask<PurchaseIAPKeyItemResponse>(new PurchaseIAPKeyItemRequest { iapId = offers[0].id }).success);
        Assert.Equal(gold - offers[0].cost, PlayerManager.Gold);
    }

    [Fact]
    public void Gear_and_relics_in_the_hub_cost_the_price_in_their_definitions()
    {
        // Picks gear that a new player can buy and does not own, so the test follows the
        // definitions; First throws if none fits.
        var def = DefManager
            .GetAllGearDefs()
            .First(gear => gear is { enabled: true, requiredLevel: <= 1, goldCost: > 0 } && PlayerManager.GetGearById(gear.id) is null);
        var (gold, gems) = (PlayerManager.Gold, PlayerManager.Gems);
        Assert.NotNull(PlayerManager.BuyGear(def));
        // Gear that is already owned gives null and costs nothing, as the comparison after the
        // restart shows.
        Assert.Null(PlayerManager.BuyGear(def));
        var relics = PlayerManager.BuyRandomRelics();
        StartAgain();

        Assert.Equal((gold - def.goldCost, gems - PlayerManager.RandomRelicsCost), (PlayerManager.Gold, PlayerManager.Gems));
        Assert.NotNull(PlayerManager.GetGearById(def.id));
        Assert.NotNull(PlayerManager.CurrentClassInst!.GetRelicInstance(Assert.Single(relics).Relic.id));
        // With no gems left the purchase gives an empty list and not null.
        PlayerManager.ModifyGems(-PlayerManager.Gems);
        Assert.Empty(PlayerManager.BuyRandomRelics());
    }
}
