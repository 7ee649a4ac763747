namespace Emberway;

/// <summary>Plates in the ground.</summary>
public sealed class SwitchDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public Switch? switchTemplate;

    public SwitchDef[] data = [];

    Dictionary<SwitchType, SwitchDef> table = [];

    public static Dictionary<SwitchType, SwitchDef> defs => Game.Def.switchDefs.table;

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
