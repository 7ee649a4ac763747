namespace Emberway;

/// <summary>Signposts where the road forks.</summary>
public sealed class AreaSignDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public AreaSign? signTemplate;

    public float signStoppingDistance = 2.5f;
    public AreaSignDef[] data = [];

    Dictionary<AreaSignType, AreaSignDef> table = [];

    public static Dictionary<AreaSignType, AreaSignDef> defs => Game.Def.areaSignDefs.table;

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
