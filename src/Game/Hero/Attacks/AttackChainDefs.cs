namespace Emberway;

/// <summary>The chains of blows that weapons offer.</summary>
public sealed partial class AttackChainDefs : OrvData
{
    public float resetTime = 5;
    public List<AttackChainDef> attackChainData = [];

    public static Dictionary<int, AttackChainDef> attackChainDefs = [];

    protected override void OnEnable() => attackChainDefs = attackChainData.FirstBy(def => def.id);

    public static AttackChainDef? GetDefOfId(int id) => attackChainDefs.GetValueOrDefault(id);
}
