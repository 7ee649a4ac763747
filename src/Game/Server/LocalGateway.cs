/*
 * Takes a request object and returns the finished response without a network. Answer is the way
 * in: it matches the request's runtime type and calls the handler for it, which reads definitions
 * from DefManager, changes the profile through PlayerManager and keeps the server's own state in
 * Memory. That state lies inside the save, so it is written along with the player's data. Types
 * that Answer doesn't name go on to AnswerDeveloper. Within and Pick supply random amounts and
 * choices to the handlers.
 */
namespace Emberway;

/// <summary>
/// The in-process game server. It decides by the game's definitions, changes the player's profile and saves it before it answers: everything in a
/// response has already been paid and granted, and only has to be shown. Each subject has its own part of this class.
/// </summary>
public sealed partial class LocalGateway : IGateway
{
    /// <summary>
    /// Looked up through the loaded save at each use, so it follows whichever save is current. A
    /// save must be loaded first; without one this throws.
    /// </summary>
    static LocalServerData Memory => PlatformManager.saveData!.playerData.localServer;

    /// <summary>
    /// Handlers share names such as Buy, Claim and Drop, and the type of the pattern variable
    /// selects the overload. A new request type needs its own arm here, or it ends up at
    /// AnswerDeveloper, and the result may then be null. Arms that build a response in place, apart
    /// from the trader's, confirm the request without reading it or changing the profile.
    /// </summary>
    public BaseServerResponse? Answer(BaseServerRequest request) =>
        request switch
        {
            CheckForRandomRarityItemDropRequest drop => Drop(drop),
            CheckForGearDropRequest drop => Drop(drop),
            CheckForChestDropRequest drop => Drop(drop),
            CheckForMysteryChestDropRequest drop => Drop(drop),
            OpenMysteryChestRequest open => Open(open),
            CollectMysteryChestBonusRequest collect => Collect(collect),
            SaveClaimedLootRequest claim => Claim(claim),
            SaveRewardGearRequest claim => Claim(claim),
            PurchaseGearInventoryRowRequest row => Buy(row),
            PurchaseIAPKeyItemRequest keyItem => Buy(keyItem),
            UnlockChestRequest unlock => Unlock(unlock),
            SpeedUpUnlockingChestRequest speedUp => SpeedUp(speedUp),
            SpeedUpUnlockMinigameRequest speedUp => SpeedUp(speedUp),
            SpeedUpUnlockDungeonRequest => SpeedUpDungeons(),
            OpenChestRequest open => Open(open),
            SellItemRequest sell => Sell(sell),
            UseConsumableRequest use => Use(use),
            DeleteGearRequest delete => Delete(delete),
            SwitchKeyItemStatusRequest status => Switch(status),
            ClaimAchievementRequest claim => Claim(claim),
            RetrieveMailRewardsRequest letter => Retrieve(letter),
            OpenMerchantRequest visit => Visit(visit),
            RefreshMerchantRequest refresh => Refresh(refresh),
            BuyMerchantRequest buy => Buy(buy),
            SellMerchantRequest sell => Sell(sell),
            LoadRuzadoDataRequest => new LoadRuzadoDataResponse { success = true, ruzadoData = Offers() },
            RuzadoTradeRequest trade => Trade(trade),
            UpgradeRequest upgrade => Upgrade(upgrade),
            BuyMoreItemRequest more => Buy(more),
            ScrapGearRequest scrap => Scrap(scrap),
            GetLeaderboardRequest board => Rank(board),
            VisitNookRequest visit => Visit(visit),
            RestockNookRequest restock => Restock(restock),
            RepairRodRequest repair => Repair(repair),
            FishyRequest report => Report(report),
            GetPlayerRushRequest rush => Read(rush),
            PayToStartRushRequest rush => Pay(rush),
            EndRushRequest rush => End(rush),
            LoadIAPShopStockRequest => LoadStock(),
            PurchaseIAPShopItemRequest item => Buy(item),
            PurchaseIAPShopChestRequest chest => Buy(chest),
            PurchaseIAPShopGearRequest gear => Buy(gear),
            BlessingActivateRequest blessing => Bless(blessing),
            EmberBonusTrackRequest => new BaseServerResponse(),
            EquipToolModRequest => new EquipToolModResponse { success = true },
            OutpostSyncRequest => new OutpostSyncResponse { success = true },
            SubmitBattleStatsRequest => new SubmitBattleStatsResponse { success = true },
            _ => AnswerDeveloper(request),
        };

    /// <summary>
    /// Bounds of 2 and 5 become Range(2, 6), so that 5 itself can come up. When max is below min it
    /// is raised to min: 4 and 1 become Range(4, 5).
    /// </summary>
    static int Within(int min, int max) => Rng.Range(min, Math.Max(min, max) + 1);

    /// <summary>Returns a random entry by weight; null when the list is empty.</summary>
    static T? Pick<T>(IReadOnlyList<T> choices, Func<T, int> weight)
        where T : class => choices.Count == 0 ? null : choices[Utils.Array.Weights([.. choices.Select(weight)])];

    // Loot for which the bags had no room.

    static SaveClaimedLootResponse Claim(SaveClaimedLootRequest request)
    {
        // Gear and chests come back in one list, which is split by type below. Success is reported
        // even when nothing was taken, so the arrays tell what the player really got.
        var taken = PlayerManager.TakeUnclaimed(request.claimedGearIds, request.claimedChestIds);
        return new()
        {
            success = true,
            newGear = [.. taken.OfType<GearInstance>()],
            newChests = [.. taken.OfType<ChestInst>()],
        };
    }

    /// <summary>
    /// The empty list asks for no chests; otherwise this draws on the same unclaimed loot as the
    /// other Claim.
    /// </summary>
    static SaveRewardGearResponse Claim(SaveRewardGearRequest request) =>
        new() { success = true, newGear = [.. PlayerManager.TakeUnclaimed(request.rewardGearIds, []).OfType<GearInstance>()] };
}
