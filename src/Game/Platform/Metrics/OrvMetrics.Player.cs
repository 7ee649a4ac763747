/*
 * Holds the player's running totals and latest state. SendInPlayerDump sends changed values
 * without resetting them, so they carry on across launches through the profile.
 */
namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>Metrics of the player. This is the only table stored in the profile.</summary>
    public sealed class Player : MetricTable
    {
        /// <summary>
        /// TakeStock overwrites this and the other state values before a player dump, so setting
        /// them elsewhere has no lasting effect.
        /// </summary>
        public IntMetric gold = new();
        public IntMetric gems = new();
        public BoolMetric isSpecial = new();
        public IntMetric totalSessions = new();
        public IntMetric totalIngameTime_s = new();
        /// <summary>
        /// The clock reading up to which play time is counted. As a plain int it isn't collected by
        /// Init, and so is never sent.
        /// </summary>
        public int lastSentIngameTime;
        public IntMetric playerLevel = new();
        public IntMetric relicsCollected = new();
        public IntMetric gearLevel = new();
        public IntMetric abilityLevel = new();
        public IntMetric milestoneLevel = new();
        public IntMetric totalRewardedAds = new();
        public IntMetric totalInterstitialAds = new();
        public IntMetric totalOffersCompleted = new();
        public IntMetric FS_deaths = new();
        public IntMetric FS_revives = new();
        public IntMetric FS_interstitials = new();
        public IntMetric FS_rewardedAdWheel = new();
        public IntMetric FS_rewardedAdRevive = new();
        public IntMetric FS_rewardedAdPanel = new();
        /// <summary>
        /// Grows together with totalIngameTime_s, but only while Game.FIRST_SESSION is true.
        /// </summary>
        public IntMetric FS_totalTime_s = new();
        public IntMetric FS_areasEntered = new();
        public IntMetric FS_areasComplete = new();
        /// <summary>
        /// Stored as text, which makes its database column a VARCHAR(255).
        /// </summary>
        public StringMetric raidStart = new();
        public IntMetric raidDefId = new();
        public IntMetric raidRewardedCount = new();
        public IntMetric raidTotalDist = new();
        public IntMetric raidBestDist = new();
        public IntMetric dailyLogins = new();
        public BoolMetric admin = new();
        public BoolMetric dismissedRateUs = new();
        public BoolMetric thumbsUp = new();
        public BoolMetric thumbsDown = new();
    }
}
