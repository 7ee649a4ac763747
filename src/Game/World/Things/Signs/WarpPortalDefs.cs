namespace Emberway;

/// <summary>Portals to other areas.</summary>
public sealed partial class WarpPortalDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public string portalTemplate = "";

    public float stoppingDistance = 2.5f;
    public WarpPortalDef[] data = [];

    public static Dictionary<WarpPortalType, WarpPortalDef> defs = [];

    protected override void OnEnable() => defs = data.FirstBy(def => def.type);
}
