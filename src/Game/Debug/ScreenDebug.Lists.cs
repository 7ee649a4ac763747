/*
 * Fills the grids of monsters, areas and system facts, each laid out once after its last row;
 * RefreshLiveOps can later renew the live operations on top of the system facts.
 */
namespace Emberway;

/// <summary>The lists to choose from, filled when the screen is created.</summary>
public sealed partial class ScreenDebug
{
    void SetUpLists()
    {
        var monsters = Part<UIGrid>("SpawnEnemyGrid");
        foreach (var def in Game.Def.MonsterDefs.monsterDefs)
            CmpDebugSpawnEnemy.Spawn(monsters.Transform, def);
        monsters.Reposition();
        var areas = Part<UIGrid>("AreasGrid");
        foreach (var zone in Game.Def.AdventureMap.mapZoneDefs)
            CmpDebugGotoArea.Populate(areas.Transform, zone);
        areas.Reposition();
        // Worked out afresh each time, and "---" when the hero, the section or the node is
        // missing.
        captions.Add((Part<UILabel>("NodeWarpInputCurrent"), () => $"Current Node Id: {Hero?.onSection.OrNone()?.currentNode?.id.ToString() ?? "---"}"));
        CmpDebugEntry.ListSystem(Part<UIGrid>("SysInfoGrid"));
    }

    readonly List<CmpDebugEntry> liveOps = [];

    void RefreshLiveOps()
    {
        var grid = Part<UIGrid>("SysInfoGrid");
        // Only the rows kept in liveOps are removed, so the system facts in the same grid stay.
        // ListLiveOps is lazy: its rows come into being while AddRange runs through it.
        UIComponents.CleanupOrvCmpList(liveOps);
        liveOps.AddRange(CmpDebugEntry.ListLiveOps(grid));
        grid.Reposition();
    }
}
