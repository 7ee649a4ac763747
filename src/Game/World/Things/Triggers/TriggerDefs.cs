namespace Emberway;

/// <summary>Triggers that only react to a battle tool.</summary>
public sealed class TriggerDefs : OrvData
{
    /// <summary>The template of all triggers.</summary>
    public MapTrigger? triggerTemplate;

    public TriggerDef[] data = [];

    Dictionary<TriggerStyle, TriggerDef> table = [];

    public static Dictionary<TriggerStyle, TriggerDef> defs => Game.Def.triggerDefs.table;

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
