namespace Emberway;

public sealed partial class LiveOps
{
    /// <summary>Takes the server's latest record whole. The profile keeps it for days without a server.</summary>
    public static void SetLiveOpsInstance(LiveOps record)
    {
        if (PlatformManager.saveData is not { } save)
            return;
        record.globalSettings?.KeepWithinReason();
        foreach (var settings in record.timedSettings)
            settings.KeepWithinReason();
        save.playerData.liveOpsInst = record;
        PlayerManager.SavePlayerData(false);
    }

    /// <summary>Multipliers come over the network: none of them may break the game or give it away.</summary>
    static void Bound(ref float multiplier) => multiplier = float.IsFinite(multiplier) ? Math.Clamp(multiplier, 0, 20) : 0;

    public sealed partial class GlobalSettings
    {
        const int MostADay = 100;
        const int SecondsOfADay = 86400;

        public void KeepWithinReason()
        {
            Bound(ref monsterXPMult);
            Bound(ref goldMult);
            Bound(ref energyCostMult);
            Bound(ref enemyDamageMult);
            Bound(ref playerDamageMult);
            energyRegenTime = float.IsFinite(energyRegenTime) && energyRegenTime > 0 ? Math.Clamp(energyRegenTime, 1, SecondsOfADay) : 0;
            dailyAdRevives = Math.Clamp(dailyAdRevives, 0, MostADay);
            dailyBoosts = Math.Clamp(dailyBoosts, 0, MostADay);
            newPlayerEnergyAmount = Math.Clamp(newPlayerEnergyAmount, 0, 1000);
        }

        /// <summary>What the day changes in the game's own numbers; 0 changes nothing.</summary>
        public void Apply()
        {
            if (dailyAdRevives > 0)
                DefManager.iapShopData.dailyAdRevives = dailyAdRevives;
            if (dailyBoosts > 0)
                DefManager.iapShopData.dailyFreeBoosts = dailyBoosts;
            if (energyRegenTime > 0)
                DefManager.mapModeFile.energyRegenTime = (int)energyRegenTime;
        }
    }

    public sealed partial class TimedSettings
    {
        public void KeepWithinReason()
        {
            Bound(ref monsterXPMult);
            Bound(ref goldMult);
            Bound(ref energyCostModifier);
        }
    }
}
