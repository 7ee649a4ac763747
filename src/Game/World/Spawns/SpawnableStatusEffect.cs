namespace Emberway;

public class SpawnableStatusEffect
{
    public StatusEffectType type = StatusEffectType.None;
    public bool usePlayerLevel;
    public int level;

    /// <summary>The duration; above 0 it replaces the effect's own.</summary>
    public int duration;

    public bool infiniteDuration;

    public SpawnableStatusEffect CloneIt() => (SpawnableStatusEffect)MemberwiseClone();

    public void ApplyToPlayer(Player player, object? source)
    {
        if (type == StatusEffectType.None)
            return;
        var effect = new StatusEffect(type, source, LevelFor(player), false);
        if (duration > 0)
            effect.currentDuration = effect.totalDuration = duration;
        effect.indefiniteDuration = infiniteDuration;
        player.AddStatusEffect(effect);
    }

    /// <summary>Adds the effect as part of a bundle, in which it keeps its own duration.</summary>
    internal void AddTo(Player? player)
    {
        if (type != StatusEffectType.None)
            player?.AddStatusEffect(new StatusEffect(type, null, LevelFor(player), false));
    }

    int LevelFor(Player player) => usePlayerLevel ? player.GetLevel() : level;
}
