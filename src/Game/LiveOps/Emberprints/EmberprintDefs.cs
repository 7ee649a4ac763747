namespace Emberway;

/// <summary>Fires that a run can start from again.</summary>
public sealed class EmberprintDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public Emberprint? emberprintTemplate;

    public EmberprintDef[] data = [];

    Dictionary<EmberprintType, EmberprintDef> table = [];

    public static Dictionary<EmberprintType, EmberprintDef> emberprintDefs => Game.Def.emberprintDefs.table;

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
