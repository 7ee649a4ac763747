namespace Emberway;

/// <summary>News for the player. The thing is his already, and saved; whoever shows it only tells him.</summary>
public static partial class PlayerManager
{
    public static event Action<AbilityInst>? OnAbilityLearnt;

    /// <summary>With the gold that was paid for a relic that couldn't grow any more, or 0.</summary>
    public static event Action<RelicInst, int>? OnRelicFound;

    /// <summary>With whether it may be told anywhere, and not only in the hub.</summary>
    public static event Action<KeyItemInst, bool>? OnKeyItemFound;

    public static event Action<ToolInst>? OnToolFound;

    public static event Action<CharacterClassDef>? OnClassJoined;

    /// <summary>Something from the water.</summary>
    public static event Action<ILootDrop>? OnFishCaught;

    public static void Announce(KeyItemInst keyItem, bool anywhere) => OnKeyItemFound?.Invoke(keyItem, anywhere);

    public static void Announce(ToolInst tool) => OnToolFound?.Invoke(tool);

    public static void Announce(CharacterClassDef joined) => OnClassJoined?.Invoke(joined);

    public static void AnnounceFish(ILootDrop fish) => OnFishCaught?.Invoke(fish);

    public static void Announce(AbilityInst ability) => OnAbilityLearnt?.Invoke(ability);

    public static void Announce(RelicInst relic, int gold) => OnRelicFound?.Invoke(relic, gold);
}
