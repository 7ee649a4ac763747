namespace Emberway;

/// <summary>News for the player. The thing is his already, and saved; whoever shows it only tells him.</summary>
public static partial class PlayerManager
{
    public static event Action<AbilityInst>? OnAbilityLearnt;

    /// <summary>With the gold that was paid for a relic that couldn't grow any more, or 0.</summary>
    public static event Action<RelicInst, int>? OnRelicFound;

    public static void Announce(AbilityInst ability) => OnAbilityLearnt?.Invoke(ability);

    public static void Announce(RelicInst relic, int gold) => OnRelicFound?.Invoke(relic, gold);
}
