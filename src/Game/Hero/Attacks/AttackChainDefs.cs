namespace Emberway;

/// <summary>The attack chains that weapons offer.</summary>
public sealed class AttackChainDefs : OrvData
{
    public float resetTime = 5;
    public List<AttackChainDef> attackChainData = [];

    Dictionary<int, AttackChainDef> table = [];

    public static Dictionary<int, AttackChainDef> attackChainDefs => Game.Def.attackChainDefs.table;

    protected override void OnEnable() => table = attackChainData.FirstBy(def => def.id);

    public static AttackChainDef? GetDefOfId(int id) => attackChainDefs.GetValueOrDefault(id);
}
