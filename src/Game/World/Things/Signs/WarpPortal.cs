/*
 * Sets up a portal that stops the hero through RoadSign and then shows the warp question for its
 * node. Warp starts the journey to the node's area, and Travel does the actual move.
 * Game.nodeToWarpBackTo links two trips: the way out stores a node there, and the way back uses it
 * up.
 */
namespace Emberway;

/// <summary>A stone ring that leads to another area if the player agrees.</summary>
public sealed class WarpPortal : RoadSign
{
    WarpPortalNC currentNodeCmp = null!;

    protected override float StoppingDistance => Game.Def.warpPortalDefs.stoppingDistance;

    public void Init(WarpPortalNC component)
    {
        currentNodeCmp = component;
        var def = WarpPortalDefs.GetDef(component.warpPortalType);
        SetUp(def is not null, def?.positionOffset ?? default, def?.normalPalette, def?.palleteVariation ?? 0, def?.activeClip);
    }

    protected override void Ask() => ShowWarpPortalSelectUI();

    public void ShowWarpPortalSelectUI() => ScreenHUD.instance.OrNone()?.ShowWarpPortalUI(currentNodeCmp);

    public static void Warp(WarpPortalNC component)
    {
        // The hero cheers only if the area exists on the current map and Journey.Begin accepts the
        // trip.
        if (
            Map.CurrentMap?.GetMapArea(component.areaId) is { } area
            && Journey.Begin(() => Travel(component, area), () => ScreenHUD.instance.OrNone()?.TellArea(area))
        )
            Game.player.PlayAnimation("cheer");
    }

    /// <summary>On the way back, the hero appears behind the portal that was used before.</summary>
    static void Travel(WarpPortalNC from, MapAreaDef area)
    {
        if (Map.IsHeld(area) && Game.nodeToWarpBackTo is { } behind)
        {
            // Cleared before the warp, so one stored node serves one return, and the next trip
            // stores a new one.
            Game.nodeToWarpBackTo = null;
            Game.WarpToNode(behind, continueWalking: true, pCanUseInput: true, resetPlayer: false);
            return;
        }
        // Stores the node after the portal's own, by its first link, before the warp changes where
        // the hero is. Without a section, a node or a first link it becomes null, and a later trip
        // goes to the area in the ordinary way.
        Game.nodeToWarpBackTo = from.visualMapSection.OrNone()?.currentNode is { nextLinks: [{ } link, ..] } ? Map.CurrentMap?.GetMapNode(link.toNodeId) : null;
        Game.WarpToArea(area);
    }
}
