namespace Emberway;

public sealed class BreakableDefs : OrvData
{
    public Breakable? template;
    public BreakableDef[] data = [];

    Dictionary<BreakableType, BreakableDef>? breakableDefs;

    public BreakableDef? GetDef(BreakableType type)
    {
        breakableDefs ??= data.FirstBy(def => def.type);
        return breakableDefs.GetValueOrDefault(type);
    }
}
