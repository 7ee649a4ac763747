/*
 * Finds signpost definitions by type and holds the stopping distance that all signposts share.
 */
namespace Emberway;

/// <summary>The signposts at forks.</summary>
public sealed class AreaSignDefs : OrvData
{
    /// <summary>The template of all signposts.</summary>
    public AreaSign? signTemplate;

    public float signStoppingDistance = 2.5f;
    public AreaSignDef[] data = [];

    Dictionary<AreaSignType, AreaSignDef> table = [];

    /// <summary>
    /// Gives null for a type without an entry, and for every type until OnEnable has filled the
    /// table.
    /// </summary>
    public static AreaSignDef? GetDef(AreaSignType type) => Game.Def.areaSignDefs.table.GetValueOrDefault(type);

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
