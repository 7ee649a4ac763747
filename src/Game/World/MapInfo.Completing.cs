namespace Emberway;

public sealed partial class MapInfo
{
    public Area? GetCompletedArea(int areaId) => completedAreas.Find(area => area.areaId == areaId);

    public int TimesCompleted(int areaId, MapModeDifficulty difficulty) =>
        GetCompletedArea(areaId)?.completions.Find(record => record.difficulty == difficulty)?.completionCount ?? 0;

    /// <param name="newlyCompleted">The area's record when this was its first time at that difficulty.</param>
    public void CompletedArea(int areaId, MapModeDifficulty difficulty, out Area? newlyCompleted)
    {
        newlyCompleted = null;
        var area = GetCompletedArea(areaId);
        if (area is null)
            completedAreas.Add(area = new Area { areaId = areaId });
        var completion = area.GetCompletion(difficulty);
        if (completion is null)
        {
            area.completions.Add(completion = new Completion { difficulty = difficulty });
            completionStars++;
            newlyCompleted = area;
        }
        completion.completionCount++;
        PlayerManager.SavePlayerData(false);
    }
}
