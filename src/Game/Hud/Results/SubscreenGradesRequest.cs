namespace Emberway;

/// <summary>The results of a completed area. The rewards have been granted already.</summary>
public sealed class SubscreenGradesRequest() : UIRequest(UISubType.SubScreenGrades, UIType.SubScreen)
{
    public required MapAreaDef mapAreaDef;
    public required AreaDifficulty difficulty;
    public IArea? area;
    public float time;
    public int kills;
    public int rank;

    /// <summary>Set when the area was completed for the first time at this difficulty.</summary>
    public MapInfo.Area? newlyCompleted;

    /// <summary>Announcements of the ability and the relic found in the area.</summary>
    public readonly List<UIRequest> finds = [];

    public int bonusGold => difficulty.bonusGold;

    public int AreaId => area?.GetId() ?? mapAreaDef.id;
}
