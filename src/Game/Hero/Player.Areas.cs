namespace Emberway;

/// <summary>Coming into an area of the map.</summary>
public sealed partial class Player
{
    public event Action<MapAreaDef>? OnNewAreaEntered;

    public void EnterNewArea(MapAreaDef newArea)
    {
        if (Game.state != GameState.CreditsRoll && Game.currentStats is { } run)
            run.sessionStats.areaId = newArea.id;
        Game.lastNodeBeforeNewArea = onSection.OrNone()?.currentNode;
        if (currentArea is not { } area)
            return;
        PlayerManager.areaData.VisitArea(area.id);
        if (area.areaType == MapAreaType.Fishing)
            KillPerkBuddies();
        OnNewAreaEntered?.Invoke(area);
    }
}
