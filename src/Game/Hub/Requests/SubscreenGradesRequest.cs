namespace Emberway;

/// <summary>How an area has gone. All that it brought is the player's already.</summary>
public sealed class SubscreenGradesRequest() : UIRequest(UISubType.SubScreenGrades, UIType.SubScreen)
{
    public required MapAreaDef mapAreaDef;
    public required AreaDifficulty difficulty;
    public IArea? area;
    public float time;
    public int kills;
    public int rank;

    /// <summary>Set when it was the first time at this difficulty.</summary>
    public MapInfo.Area? newlyCompleted;

    /// <summary>The ability and the relic that it held.</summary>
    public readonly List<UIRequest> finds = [];

    public int bonusGold => difficulty.bonusGold;

    public int AreaId => area?.GetId() ?? mapAreaDef.id;
}
