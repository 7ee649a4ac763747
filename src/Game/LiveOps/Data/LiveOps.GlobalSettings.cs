namespace Emberway;

public sealed partial class LiveOps
{
    /// <summary>Multipliers of 0 change nothing.</summary>
    public sealed class GlobalSettings : LiveOpsTable
    {
        public GamePromoDef gamePromoDef = new();
        public int dailyAdRevives;
        public int dailyBoosts = 1;
        public float monsterXPMult;
        public float goldMult;
        public float energyCostMult;
        public float energyRegenTime = 300;
        public float enemyDamageMult;
        public float playerDamageMult;
        public int newPlayerEnergyAmount = 25;
        public ServerTimeSpan offerwallSaleTime = new();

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
}
