namespace Emberway;

/// <summary>What only a battle tool can set off.</summary>
public sealed class TriggerDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public MapTrigger? triggerTemplate;

    public TriggerDef[] data = [];

    Dictionary<TriggerStyle, TriggerDef> table = [];

    public static Dictionary<TriggerStyle, TriggerDef> defs => Game.Def.triggerDefs.table;

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
