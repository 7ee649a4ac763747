namespace Emberway;

/// <summary>Fires that a run can start from again.</summary>
public sealed partial class EmberprintDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public string emberprintTemplate = "";

    public EmberprintDef[] data = [];

    public static Dictionary<EmberprintType, EmberprintDef> emberprintDefs = [];

    protected override void OnEnable() => emberprintDefs = data.FirstBy(def => def.type);
}
