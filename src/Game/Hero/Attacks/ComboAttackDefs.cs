namespace Emberway;

/// <summary>What a run of hits gathers for.</summary>
public sealed partial class ComboAttackDefs : OrvData
{
    public List<ComboAttackDef> comboAttackData = [];

    public static Dictionary<int, ComboAttackDef> comboAttackDefs = [];

    protected override void OnEnable() => comboAttackDefs = comboAttackData.FirstBy(def => def.id);

    public static ComboAttackDef? GetDefOfId(int id) => comboAttackDefs.GetValueOrDefault(id);
}
