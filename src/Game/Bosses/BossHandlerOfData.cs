namespace Emberway;

/// <summary>A boss with parameters of its own, which its definition must contain.</summary>
public abstract class BossHandler<TData> : BossHandler
    where TData : BossData, new()
{
    protected TData data = new();

    public override Type DataType => typeof(TData);

    public override void SetDefinition(BossDef def)
    {
        data = def.additionalBossData as TData ?? new TData();
        base.SetDefinition(def);
    }
}
