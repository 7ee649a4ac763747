namespace Emberway;

public sealed partial class ScreenBattleOver
{
    /// <summary>What came of the last run. All of it has been given to the player already.</summary>
    public sealed class Content(GameStats run, List<ILootDrop> loot, List<ILootDrop> unclaimed)
    {
        /// <summary>Some of the loot had no room.</summary>
        public readonly bool notEnoughInvSpace = unclaimed.Count > 0;

        public readonly int distance = (int)run.distance;
        public readonly TimeSpan timeSpan = TimeSpan.FromSeconds((int)run.time);
        public readonly int kills = run.kills;
        public readonly int earnedGold = run.goldEarned;
        public readonly int earnedGems = run.gemsEarned;
        public readonly float xpEarned = run.xpEarned;
        public readonly List<ILootDrop> loot = loot;
        public readonly List<ILootDrop> newLoot = run.newLoot;
        public readonly ILootDrop[] unclaimedLoot = [.. unclaimed];
    }
}
