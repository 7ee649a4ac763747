namespace Emberway;

/// <summary>Drags to the side, which ask the hero for another lane.</summary>
public static partial class GameInput
{
    /// <summary>The quick swipe of this touch has been used up.</summary>
    public static bool DidShortSwap;

    /// <summary>World units.</summary>
    public static float CurrentSwipeShortDist;
    public static float CurrentSwipeLongDist;

    /// <summary>Raised when the hero has taken another lane: true for the right.</summary>
    public static event Action<bool>? onLaneSwap;

    public static void SetSwipeThresholds(bool useMinecart)
    {
        var def = Game.Def;
        CurrentSwipeShortDist = useMinecart ? def.inputSwipeShortDistMC : def.inputSwipeShortDist;
        CurrentSwipeLongDist = useMinecart ? def.inputSwipeLongDistMC : def.inputSwipeLongDist;
    }

    static void TrySwipe(Player player)
    {
        if (HoldTime > Game.Def.inputSwipeLongTime)
        {
            if (HandleLaneSwap(player, TotalDelta.X, Game.WorldToScreenDistance(CurrentSwipeLongDist)))
                ResetDelta();
        }
        else if (!DidShortSwap && HoldTime > Game.Def.inputSwipeShortTime && HandleLaneSwap(player, TotalDelta.X, Game.WorldToScreenDistance(CurrentSwipeShortDist)))
        {
            ResetDelta();
            DidShortSwap = true;
        }
    }

    /// <summary>True when the hero goes.</summary>
    public static bool HandleLaneSwap(Player P, float DeltaX, float DistanceX)
    {
        if (P.IsSwitchingLanes || MathF.Abs(DeltaX) <= DistanceX)
            return false;
        var right = DeltaX > 0;
        if (right ? !P.MoveRightOneLane() : !P.MoveLeftOneLane())
            return false;
        onLaneSwap?.Invoke(right);
        return true;
    }
}
