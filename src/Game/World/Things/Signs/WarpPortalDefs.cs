/*
 * Finds portal definitions by type and holds the distance at which portals stop the hero.
 */
namespace Emberway;

/// <summary>Portals to other areas.</summary>
public sealed class WarpPortalDefs : OrvData
{
    /// <summary>The template of all portals.</summary>
    public WarpPortal? portalTemplate;

    public float stoppingDistance = 2.5f;
    public WarpPortalDef[] data = [];

    Dictionary<WarpPortalType, WarpPortalDef> table = [];

    /// <summary>
    /// Gives null for a type without an entry, which makes WarpPortal.Init set up a portal that is
    /// gone at once.
    /// </summary>
    public static WarpPortalDef? GetDef(WarpPortalType type) => Game.Def.warpPortalDefs.table.GetValueOrDefault(type);

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
