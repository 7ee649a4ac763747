namespace Emberway;

/// <summary>What only a battle tool can set off.</summary>
public sealed partial class TriggerDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public string triggerTemplate = "";

    public TriggerDef[] data = [];

    public static Dictionary<TriggerStyle, TriggerDef> defs = [];

    protected override void OnEnable() => defs = data.FirstBy(def => def.type);
}
