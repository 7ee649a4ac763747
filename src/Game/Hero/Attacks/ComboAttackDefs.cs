/*
 * Builds a table of combos by id in OnEnable, so a lookup before that finds nothing.
 */
namespace Emberway;

/// <summary>The combos of weapons.</summary>
public sealed class ComboAttackDefs : OrvData
{
    public List<ComboAttackDef> comboAttackData = [];

    Dictionary<int, ComboAttackDef> table = [];

    public static Dictionary<int, ComboAttackDef> comboAttackDefs => Game.Def.comboAttackDefs.table;

    protected override void OnEnable() => table = comboAttackData.FirstBy(def => def.id);

    /// <summary>
    /// An unknown id gives null instead of throwing.
    /// </summary>
    public static ComboAttackDef? GetDefOfId(int id) => comboAttackDefs.GetValueOrDefault(id);
}
