namespace Emberway;

/// <summary>
/// An area on the developer's screen. A tap ends the current run, if there is one, and starts a run in that area: nothing is paid or counted.
/// </summary>
public sealed class CmpDebugGotoArea : OrvCmp
{
    const string CMP_NAME = "CmpDebugGotoArea";
    const float LeaveTime = 0.2f;

    OrvButton CmpDebugGotoArea_OrvButton = null!;
    UILabel CmpDebugGotoArea_LBL_UILabel = null!;

    /// <summary>A row for each area of the zone.</summary>
    public static void Populate(Transform parent, MapZoneDef zone)
    {
        foreach (var area in zone.areas)
        {
            var row = UIComponents.ObjFromTemplate<CmpDebugGotoArea>(CMP_NAME, parent)!;
            row.CmpDebugGotoArea_LBL_UILabel.Text = $"{area.Name} ({area.def?.id.ToString() ?? "NO-DEF"})";
            row.CmpDebugGotoArea_OrvButton.Subscribe(() => GoToArea(area, zone));
        }
    }

    static void GoToArea(MapZoneArea area, MapZoneDef zone)
    {
        UI.ShowDebugScreen(false);
        // Otherwise the view would cover the road.
        UI.CloseActiveSubscreenOrPopup();
        if (Game.state is GameState.Playing or GameState.Paused)
            Game.EndGame(BattleSessionEndType.Unknown, forced: true, UISubType.None, instant: false);
        if (area.difficulties.FirstOrDefault() is { } difficulty)
            Game.DelayedFunction(
                () => Game.InitiateGameLaunchSequence(new(StartGameType.Adventure, area.def, difficulty, area, zone, StartGameEntryPoint.Main), 0),
                LeaveTime
            );
    }

    public override void Destroy() => ObjectPooling.Despawn(this, CMP_NAME);
}
