namespace Emberway;

/// <summary>Taking and selling loot, and the claim request at the end.</summary>
public sealed partial class SubScreenItemTransfer
{
    const int PoofDepth = 100;

    /// <summary>The claim request has been sent: nothing can be taken or sold any more.</summary>
    bool claiming;

    bool CanTrade => !claiming && CanClick();

    void OnTakeClick()
    {
        if (!CanTrade || !foundSlotClicked || currentSelectedSlot is not { data: ILootDrop loot } slot)
            return;
        if (!PlayerManager.HasEnoughRoomForNewGear(claimedLoot.Count + 1))
        {
            UI.ShowNotEnoughGearSpace(invSlotData.currentItems.Count + 1 - PlayerManager.MaxGearInventorySpace());
            return;
        }
        Poof(slot);
        unclaimedLoot.Remove(loot);
        claimedLoot.Add(loot);
        BuildLootScroll(true);
        SetPlayerGearSlots(true);
        if (invSlotData.GetLastSlotWithData() is { } last && invSlotData.IsOnVisiblePage(last))
            Poof(last);
        RefreshCollectedSelection();
    }

    static void Poof(CmpInventorySlot slot)
    {
        if (UI.labelOverlay is { } overlay)
            UI.ShowAnimationAt(overlay.Transform, slot.transform.Position, UIAnimationType.TrashPoof, PoofDepth);
    }

    void RefreshCollectedSelection()
    {
        if (unclaimedLoot.Count == 0)
            SendClaimComplete();
        else
            foundSlotData.ReselectViableData();
    }

    void OnClickSell()
    {
        if (CanTrade && currentSelectedSlot is { data: GearInstance gear } slot)
            CmpInventoryItem.ShowSellGearPopup(gear, null, () => Sold(gear, slot));
    }

    void Sold(GearInstance gear, CmpInventorySlot slot)
    {
        Audio.PlaySound(SoundFXType.UiItemTrashed);
        Poof(slot);
        UI.ShowCoins(SellContainer_UIWidget, gear.GetGoldSellCost());
        claimedLoot.Remove(gear);
        var wasFound = unclaimedLoot.Remove(gear);
        BuildLootScroll(true);
        SetPlayerGearSlots(true);
        if (wasFound)
            RefreshCollectedSelection();
        else
            invSlotData.ReselectViableData();
    }

    void OnDoneClick()
    {
        if (!CanTrade)
            return;
        if (unclaimedLoot.Count == 0)
            SendClaimComplete();
        else
            UI.ShowConfirmation(
                new ConfirmRequest
                {
                    title = Game.TEXT("ui_gear_unclaimed_title"),
                    body = Game.TEXT("ui_gear_unclaimed_body"),
                    confirmCallBack = SendClaimComplete,
                }
            );
    }

    /// <summary>Any reply closes the screen. When the claim fails, the remaining loot stays in the save.</summary>
    void SendClaimComplete()
    {
        if (claiming)
            return;
        claiming = true;
        long[] gearIds = [.. claimedLoot.OfType<GearInstance>().Select(gear => gear.id)];
        long[] chestIds = [.. claimedLoot.OfType<ChestInst>().Select(chest => chest.id)];
        BaseServerRequest claim =
            _mode == LootTransferMode.Rewards && chestIds.Length == 0
                ? new SaveRewardGearRequest { function = "RewardsService.SaveRewardGear", rewardGearIds = gearIds }
                : new SaveClaimedLootRequest
                {
                    function = "BattleService.SaveClaimedLoot",
                    claimedGearIds = gearIds,
                    claimedChestIds = chestIds,
                };
        ServerManager.SendRequest(claim, OnClaimComplete, OnClaimComplete);
    }

    void OnClaimComplete(string reply)
    {
        Game.SaveLocalDataToDisk();
        Close();
    }
}
