using System.Numerics;

namespace Emberway;

/// <summary>Something that he has ready waits for the player to point at its target.</summary>
public sealed partial class Player
{
    public bool IsInCastMode() => IsBattleItemInCastMode();

    public void HandleActiveActionInCastMode(Vector3 worldPosition) =>
        Array.Find(_battleItems, item => item?.IsInCastMode() == true)?.UseTargetted(worldPosition);
}
