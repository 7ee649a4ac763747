namespace Emberway;

public sealed partial class LiveOps
{
    public sealed partial class NewsPost
    {
        const int LowestLevel = 5;

        public bool IsCurrent => enabled && timeSpan.IsActive && MeetsVersionRequirements();

        public bool HasGifts => rewards.Count > 0 && !PlatformManager.saveData!.playerData.collectedNewsRewardIds.Contains(id);

        /// <summary>Beginners are left in peace.</summary>
        public static bool MeetsLevelRequirement() => PlayerManager.PlayerLevel >= LowestLevel;

        public bool MeetsVersionRequirements() => BuildVersion.VERSION.VersionGreaterEqual(requiredVersion);
    }
}
