namespace Emberway;

/// <summary>Rushes. A play is free after a waiting time and costs gems before that. The waiting time starts again when the play has ended.</summary>
public sealed partial class LocalGateway
{
    /// <summary>The gold prize when the player already has all the gear, in percent of a normal prize at the player's level.</summary>
    const int GoldWorth = 100;

    static GetPlayerRushResponse Read(GetPlayerRushRequest _) =>
        Rushes.ActiveRush() is { } rush ? new() { success = true, playerRushInstance = StateIn(rush) } : new();

    static PlayerRushInstance StateIn(RushDef rush)
    {
        var state = Memory.rushes.Find(inst => inst.rushId == (int)rush.rushId);
        if (state is null)
            Memory.rushes.Add(state = new PlayerRushInstance { rushId = (int)rush.rushId });
        // A waiting time longer than the maximum was saved while the clock was wrong.
        state.freePlayTimeStampUnix = Math.Min(state.freePlayTimeStampUnix, NextFreePlay(rush));
        return state;
    }

    static int NextFreePlay(RushDef rush) => (int)Math.Min(ServerManager.CurrentUnixTime + rush.minuteCooldown * 60L, int.MaxValue);

    /// <summary>Pays for a play. It stays available until a rush has been finished, so closing the game in between costs nothing.</summary>
    static PayToStartRushResponse Pay(PayToStartRushRequest _)
    {
        if (Rushes.ActiveRush() is not { } rush)
            return new() { newGemBalance = PlayerManager.Gems };
        var state = StateIn(rush);
        var (free, price) = (state.IsFree, state.GemCost);
        if (!free)
        {
            if (!PlayerManager.TryPay(CurrencyType.Gem, price))
                return new() { newGemBalance = PlayerManager.Gems, playerRushInstance = state };
            state.gemsSpent += price;
            state.freePlayTimeStampUnix = ServerManager.CurrentUnixTime;
            PlayerManager.SavePlayerData(toCloud: false);
        }
        return new()
        {
            success = true,
            costWasFree = free,
            newGemBalance = PlayerManager.Gems,
            playerRushInstance = state,
        };
    }

    /// <summary>Ends a play and grants its prize. Each play counts once; the next one has to be waited or paid for.</summary>
    static EndRushRushResponse End(EndRushRequest request)
    {
        if (DefManager.GetRushDef(request.rushDefId) is not { } rush || StateIn(rush) is not { IsFree: true } state)
            return new();
        state.runCount++;
        state.completeCount += request.completed ? 1 : 0;
        state.deathCount += request.died ? 1 : 0;
        state.freePlayTimeStampUnix = NextFreePlay(rush);
        if (request.playerRushInstance is { } played)
            (state.monsterKills, state.currentRunTime, state.runTimeInMiliseconds) = (played.monsterKills, played.currentRunTime, played.runTimeInMiliseconds);
        var reward = request.completed ? Give([PrizeOf(rush)]) : null;
        PlayerManager.SavePlayerData(toCloud: false);
        return new()
        {
            success = true,
            playerRushInstance = state,
            rewardData = reward,
        };
    }

    /// <summary>Gear that the player doesn't have yet and will soon be able to equip; otherwise gold.</summary>
    static RewardDef PrizeOf(RushDef rush)
    {
        var choices = rush.rushRewardGear.Where(prize =>
            DefManager.GetGearDef(prize.gearDefId) is { } gear && rush.IsHighEnoughFor(gear) && PlayerManager.GetGearById(gear.id) is null
        );
        return Pick([.. choices], prize => prize.weight) is { } won
            ? new()
            {
                rewardType = RewardType.GearDefId,
                defId = won.gearDefId,
                amount = 1,
            }
            : new() { rewardType = RewardType.Gold, amount = Game.GetRewardGoldValue(GoldWorth, PlayerManager.PlayerLevel) };
    }
}
