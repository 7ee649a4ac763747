namespace Emberway;

/// <summary>The hero's way through the areas of the map, and their music.</summary>
public sealed partial class Player
{
    /// <summary>Raised when the hero enters another area of the map.</summary>
    public event Action<MapAreaDef>? OnNewAreaEntered;

    public void EnterNewArea(MapAreaDef newArea)
    {
        if (Game.state != GameState.CreditsRoll && Game.currentStats is { } run)
            run.sessionStats.areaId = newArea.id;
        Game.lastNodeBeforeNewArea = onSection.OrNone()?.currentNode;
        if (PlayerManager.areaData.VisitArea(newArea.id))
            MetricManager.Submit(MetricType.AreaDiscovered, "AreaId", newArea.id);
        if (newArea.areaType == MapAreaType.Fishing)
            KillPerkBuddies();
        Game.currentDungeon?.SetPowerLevelStatusEffect(this);
        OnNewAreaEntered?.Invoke(newArea);
    }

    /// <summary>The music of the hero's node, or of the area.</summary>
    public MusicType GetCurrentMusic() =>
        onSection.OrNone()?.currentNode is { music: not MusicType.NONE and var own } ? own : currentArea?.music ?? MusicType.NONE;

    public void PlayCurrentMusic()
    {
        if (GetCurrentMusic() is not MusicType.NONE and var music)
            Audio.PlayMusic(music, true);
    }
}
