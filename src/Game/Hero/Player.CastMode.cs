namespace Emberway;

/// <summary>Something that he has ready waits for the player to point at its target.</summary>
public sealed partial class Player
{
    public bool IsInCastMode() => IsBattleItemInCastMode() || IsAbilityInCastMode();

    /// <summary>An ability comes before an item.</summary>
    public void HandleActiveActionInCastMode(Vector3 worldPosition)
    {
        if (Array.Find(_abilities, ability => ability?.IsInCastMode() == true) is { } ability)
            ability.UseTargetted(worldPosition);
        else
            Array.Find(_battleItems, item => item?.IsInCastMode() == true)?.UseTargetted(worldPosition);
    }
}
