/*
 * Takes an owned chest from locked through unlocking to opened. Unlock sets the time at which the
 * wait ends, SpeedUp moves that time into the past for gems, and Open removes the chest and grants
 * what Contents has drawn. Each request looks the chest up again and checks its state, so a step
 * that doesn't fit the state is refused with an empty response or just the balance.
 */
namespace Emberway;

/// <summary>Opening owned chests, after waiting or for gems.</summary>
public sealed partial class LocalGateway
{
    static UnlockChestResponse Unlock(UnlockChestRequest request)
    {
        // Refused while another chest is unlocking, so only one chest waits at a time.
        if (PlayerManager.GetChestInst(request.chestId) is not { IsLocked: true } chest || PlayerManager.HasChestUnlocking())
            return new();
        chest.openedAfterUnixTime = ServerManager.CurrentUnixTime + chest.UnlockTimeSeconds;
        PlayerManager.SavePlayerData(toCloud: false);
        return new() { success = true, openedAfterUnixTimestamp = chest.openedAfterUnixTime };
    }

    static SpeedUpUnlockingChestResponse SpeedUp(SpeedUpUnlockingChestRequest request)
    {
        // The state is checked before TryPay, so a chest that isn't unlocking costs nothing.
        if (
            PlayerManager.GetChestInst(request.chestId) is not { CurrentState: ChestState.Unlocking } chest
            || !PlayerManager.TryPay(CurrencyType.Gem, chest.SpeedUpUnlockingGemCost)
        )
            return new() { newGemBalance = PlayerManager.Gems };
        // One second in the past, so the wait is over even by a strict comparison with the current
        // second.
        chest.openedAfterUnixTime = ServerManager.CurrentUnixTime - 1;
        PlayerManager.SavePlayerData(toCloud: false);
        return new()
        {
            success = true,
            purchasedSpeedUp = true,
            newGemBalance = PlayerManager.Gems,
            openedAfterUnixTimestamp = chest.openedAfterUnixTime,
        };
    }

    /// <summary>Opens a chest. The contents are granted before the opening is shown.</summary>
    static OpenChestResponse Open(OpenChestRequest request)
    {
        // An unlocked chest opens without payment, even if purchasedOpen is set. Any other state
        // needs that flag and the gems.
        if (
            PlayerManager.GetChestInst(request.chestId) is not { ChestDef: { } def } chest
            || chest.CurrentState != ChestState.Unlocked && !(request.purchasedOpen && PlayerManager.TryPay(CurrencyType.Gem, chest.OpenImmediatelyGemCost))
        )
            return new();
        PlayerManager.DeleteChestInstance(chest.id);
        var contents = Contents(def, chest.level);
        contents.Grant();
        return new() { success = true, rewardData = contents };
    }

    /// <summary>
    /// The contents of a chest: gold, gems, and a piece of gear of the chest's rarity, or an item if the player already has all gear for this level.
    /// </summary>
    static RewardData Contents(ChestDef def, int level)
    {
        var contents = new RewardData
        {
            valid = true,
            gold = Within(def.GoldRange(level)),
            gems = Within(def.GemRange(level)),
        };
        // An item is looked for only if no gear is found. If there is neither, the chest holds
        // just gold and gems.
        if (LootFinder.FindGear(def.rarity) is { } gear)
        {
            gear.DO_NOT_USE_isNew = true;
            // Gear without room goes to pendingGear, so that it isn't lost.
            if (PlayerManager.HasEnoughRoomForNewGear(1))
                contents.gear = [gear];
            else
                contents.pendingGear = [gear];
        }
        else if (LootFinder.FindItem(def.rarity) is { } item)
        {
            contents.items = [item];
        }
        return contents;
    }

    /// <summary>
    /// Max + 1 is passed as the upper end, so a range of 5 to 5 is drawn from 5 to 6. A negative
    /// result becomes 0.
    /// </summary>
    static int Within((int Min, int Max) range) => Math.Max(0, Rng.Range(range.Min, range.Max + 1));
}
