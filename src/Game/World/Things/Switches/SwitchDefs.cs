namespace Emberway;

/// <summary>Plates in the ground.</summary>
public sealed partial class SwitchDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public string switchTemplate = "";

    public SwitchDef[] data = [];

    public static Dictionary<SwitchType, SwitchDef> defs = [];

    protected override void OnEnable() => defs = data.FirstBy(def => def.type);
}
