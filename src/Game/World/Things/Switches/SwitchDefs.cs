namespace Emberway;

/// <summary>The pressure plates in the road.</summary>
public sealed class SwitchDefs : OrvData
{
    /// <summary>The template of all switches.</summary>
    public Switch? switchTemplate;

    public SwitchDef[] data = [];

    Dictionary<SwitchType, SwitchDef> table = [];

    public static SwitchDef? GetDef(SwitchType type) => Game.Def.switchDefs.table.GetValueOrDefault(type);

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
