namespace Emberway;

/// <summary>Signposts where the road forks.</summary>
public sealed partial class AreaSignDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public string signTemplate = "";

    public float signStoppingDistance = 2.5f;
    public AreaSignDef[] data = [];

    public static Dictionary<AreaSignType, AreaSignDef> defs = [];

    protected override void OnEnable() => defs = data.FirstBy(def => def.type);
}
