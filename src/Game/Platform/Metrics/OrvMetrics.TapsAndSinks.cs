/*
 * Records where gems, gold and energy come from and where they go, as one counter for each source
 * or purpose. Game code adds to the counters, and SendInDump sends those that changed and sets
 * them back to 0. The base class collects the fields by reflection and uses their names as column
 * names, so renaming one changes what the server receives.
 */
namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>Currency received by source (taps) and spent by purpose (sinks).</summary>
    public sealed class TapsAndSinks : MetricTable
    {
        /// <summary>
        /// Not derived from the gem taps below; a gain has to be added to both.
        /// </summary>
        public IntMetric totalGemsCollected = new();
        public IntMetric gemTapWheel = new();
        public IntMetric goldTapWheel = new();
        public IntMetric energyTapWheel = new();
        public IntMetric gemTapMilestones = new();
        public IntMetric gemTapSocial = new();
        public IntMetric gemOfferwall = new();
        public IntMetric gemSinkEnergyBundle = new();
        public IntMetric gemSinkGoldConversion = new();
        public IntMetric gemSinkRevive = new();
        public IntMetric gemSinkSuperchargeRun = new();
        public IntMetric gemSinkRelicChest = new();
        public IntMetric gemSinkRelicReroll = new();
        public IntMetric gemSinkSupportGift = new();
        public IntMetric goldTapGoldConversion = new();
        public IntMetric goldTapAdPanel = new();
        public IntMetric energyTapAdPanel = new();
        public IntMetric goldTapRun = new();
        /// <summary>
        /// A separate counter from goldTapRun, which doesn't include it by itself.
        /// </summary>
        public IntMetric goldTapRunBonus = new();
        public IntMetric goldSinkWeapon = new();
        public IntMetric goldSinkArmor = new();
        public IntMetric goldSinkHeadgear = new();
        public IntMetric goldSinkAccessory = new();
        public IntMetric goldSinkAbilityUpgrade = new();
        public IntMetric goldSinkAbilityEnchant = new();
        public IntMetric energyTapBundle = new();
        public IntMetric energySinkRun = new();
        public IntMetric goldTapRaid = new();
        public IntMetric gemTapRaid = new();
        public IntMetric energyTapRaid = new();
        /// <summary>
        /// Raids have their own counters, apart from those for runs.
        /// </summary>
        public IntMetric energySinkRaid = new();
        public IntMetric gemSinkRaidRevive = new();
        public IntMetric goldTapDailyLogin = new();
        public IntMetric gemTapDailyLogin = new();
        public IntMetric energyTapDailyLogin = new();
        public IntMetric goldTapNews = new();
        public IntMetric gemTapNews = new();
        public IntMetric energyTapNews = new();
        /// <summary>
        /// Neither a tap nor a sink by name, but dumped and reset like the rest.
        /// </summary>
        public IntMetric freeSuperchargeRun = new();
        public IntMetric goldTapSpecialEvent = new();
        public IntMetric gemTapSpecialEvent = new();
        public IntMetric energyTapSpecialEvent = new();
    }
}
