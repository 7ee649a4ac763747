namespace Emberway;

/// <summary>The definitions of emberprints by type.</summary>
public sealed class EmberprintDefs : OrvData
{
    /// <summary>The template for all emberprints.</summary>
    public Emberprint? emberprintTemplate;

    public EmberprintDef[] data = [];

    Dictionary<EmberprintType, EmberprintDef> table = [];

    public static EmberprintDef? GetDef(EmberprintType type) => Game.Def.emberprintDefs.table.GetValueOrDefault(type);

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
