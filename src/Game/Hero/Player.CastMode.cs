namespace Emberway;

/// <summary>While an ability or item is in cast mode, the player chooses its target.</summary>
public sealed partial class Player
{
    public bool IsInCastMode() => IsBattleItemInCastMode() || IsAbilityInCastMode();

    /// <summary>Abilities are handled before items.</summary>
    public void HandleActiveActionInCastMode(Vector3 worldPosition)
    {
        if (Array.Find(_abilities, ability => ability?.IsInCastMode() == true) is { } ability)
            ability.UseTargetted(worldPosition);
        else
            Array.Find(_battleItems, item => item?.IsInCastMode() == true)?.UseTargetted(worldPosition);
    }
}
