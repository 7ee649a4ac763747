namespace Emberway;

/// <summary>What a held touch gathers for.</summary>
public sealed partial class SpecialAttackDefs : OrvData
{
    public SpecialAttackAnimRefs? animRefs;
    public float specialAttackStartTime = 0.3f;
    public float onDmgDepleteTime = 0.1f;
    public List<SpecialAttackDef> specialAttackData = [];

    public static Dictionary<int, SpecialAttackDef> specialAttackDefs = [];

    protected override void OnEnable() => specialAttackDefs = specialAttackData.FirstBy(def => def.id);

    public static SpecialAttackDef? GetDefOfId(int id) => specialAttackDefs.GetValueOrDefault(id);
}
