namespace Emberway;

/// <summary>Triggers that only react to a battle tool.</summary>
public sealed class TriggerDefs : OrvData
{
    /// <summary>The template of all triggers.</summary>
    public MapTrigger? triggerTemplate;

    public TriggerDef[] data = [];

    Dictionary<TriggerStyle, TriggerDef> table = [];

    public static TriggerDef? GetDef(TriggerStyle type) => Game.Def.triggerDefs.table.GetValueOrDefault(type);

    protected override void OnEnable() => table = data.FirstBy(def => def.type);
}
