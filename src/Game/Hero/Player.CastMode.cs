using System.Numerics;

namespace Emberway;

/// <summary>Something that he has ready waits for the player to point at its target.</summary>
public sealed partial class Player
{
    public bool IsInCastMode() => IsBattleItemInCastMode() || IsAbilityInCastMode();

    public bool IsAbilityInCastMode() => Array.Exists(_abilities, ability => ability?.IsInCastMode() == true);

    public void HandleActiveActionInCastMode(Vector3 worldPosition) =>
        Array.Find(_battleItems, item => item?.IsInCastMode() == true)?.UseTargetted(worldPosition);
}
