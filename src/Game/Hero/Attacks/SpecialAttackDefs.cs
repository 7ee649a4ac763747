/*
 * Holds the special attacks and the charge clips they share, and builds the id table in OnEnable;
 * a lookup before that finds nothing. An unknown id gives null, which SpecialAttack.Init accepts
 * as having no special.
 */
namespace Emberway;

/// <summary>The special attacks of weapons.</summary>
public sealed class SpecialAttackDefs : OrvData
{
    public SpecialAttackAnimRefs? animRefs;
    public float onDmgDepleteTime = 0.1f;
    public float specialAttackStartTime = 0.16f;
    public List<SpecialAttackDef> specialAttackData = [];

    Dictionary<int, SpecialAttackDef> table = [];

    public static Dictionary<int, SpecialAttackDef> specialAttackDefs => Game.Def.specialAttackDefs.table;

    protected override void OnEnable() => table = specialAttackData.FirstBy(def => def.id);

    public static SpecialAttackDef? GetDefOfId(int id) => specialAttackDefs.GetValueOrDefault(id);
}
