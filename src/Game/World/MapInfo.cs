namespace Emberway;

/// <summary>How far the player has come on the adventure map.</summary>
public sealed partial class MapInfo
{
    public List<Area> completedAreas = [];
    public List<int> collectedSlotSpins = [];
    public List<RelicOpportunity> relicOpportunities = [];
    public List<int> collectedMilestoneIds = [];
    public List<RewardType> dailyCollectedTypes = [];
    public int completionStars;

    public sealed partial class Area
    {
        public int areaId;
        public List<Completion> completions = [];

        public Completion? GetCompletion(MapModeDifficulty difficulty) => completions.Find(completion => completion.difficulty == difficulty);
    }

    public sealed class Completion
    {
        public MapModeDifficulty difficulty;
        public int completionCount;
    }
}
