namespace Emberway;

/// <summary>The definitions of emberprints by type.</summary>
public sealed class EmberprintDefs : OrvData
{
    /// <summary>The template for all emberprints.</summary>
    public Emberprint? emberprintTemplate;

    public EmberprintDef[] data = [];

    Dictionary<EmberprintType, EmberprintDef> table = [];

    public static Dictionary<EmberprintType, EmberprintDef> emberprintDefs => Game.Def.emberprintDefs.table;

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
