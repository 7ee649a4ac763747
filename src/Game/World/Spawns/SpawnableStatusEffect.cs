namespace Emberway;

public partial class SpawnableStatusEffect
{
    public StatusEffectType type = StatusEffectType.None;
    public bool usePlayerLevel;
    public int level;
    public int duration;
    public bool infiniteDuration;
}
