namespace Emberway;

/// <summary>How an area has gone. Its gold has been paid.</summary>
public sealed class SubscreenGradesRequest() : UIRequest(UISubType.SubScreenGrades, UIType.SubScreen)
{
    public IArea? area;
    public MapAreaDef? mapAreaDef;
    public float time;
    public int kills;
    public int rank;
    public int bonusGold;

    /// <summary>Set when it was the first time at this difficulty.</summary>
    public MapInfo.Area? newlyCompleted;
}
