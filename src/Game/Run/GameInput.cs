namespace Emberway;

/// <summary>
/// Turns touches during a run into the hero's actions. The HUD calls it while it is open. It follows one finger at a time: one half of the screen
/// attacks, and charges an attack while it is held; the other half blocks.
/// </summary>
public static class GameInput
{
    const int NoFinger = -1;

    /// <summary>How long the followed finger has been down, in seconds.</summary>
    public static float HoldTime;

    /// <summary>How far the finger has been dragged since the last lane change, in screen pixels.</summary>
    public static Vector2 TotalDelta;

    public static Vector2 LastScreenPosition;
    public static Vector2 ScreenPosition;
    public static int ActiveFingerId = NoFinger;

    public static bool CanUseInput() => Game.playerCanUseInput && !Game.player.isSleepingOrStunned;

    /// <summary>The touch began on a button of the HUD while another view lay over it, or had only just faded out.</summary>
    static bool onCoveredButton;

    /// <summary>True when the touch didn't begin on the interface.</summary>
    public static bool NoUINoise() => !UIPointer.IsOnInterface && !onCoveredButton;

    public static void ResetDelta() => TotalDelta = Vector2.Zero;

    public static List<Touch> GetTouches() => Input.Touches;

    public static void Update(float dt)
    {
        var touches = GetTouches();
        LoseFinger(touches);
        if (touches.Count == 0)
        {
            ResetDelta();
            return;
        }
        foreach (var touch in touches)
        {
            var begins = ActiveFingerId == NoFinger;
            if (begins || touch.Id == ActiveFingerId)
                Follow(touch, begins, dt);
        }
    }

    /// <summary>Stops following a finger that has been lifted while touches weren't being processed.</summary>
    static void LoseFinger(List<Touch> touches)
    {
        if (ActiveFingerId == NoFinger || touches.Any(touch => touch.Id == ActiveFingerId && touch.Phase != TouchPhase.Began))
            return;
        ResetTouch();
        if (IsSpecialHeld)
            Game.player.UseSpecialAttack();
    }

    static void Follow(Touch touch, bool begins, float dt)
    {
        ScreenPosition = touch.Position;
        if (begins)
        {
            ActiveFingerId = touch.Id;
            HoldTime += dt;
            LastScreenPosition = ScreenPosition;
            onCoveredButton = ScreenHUD.instance.OrNone()?.IsCoveredAt(UIPointer.Position) == true;
            if (CanUseInput() && NoUINoise())
                Begin();
        }
        // Blocking and holding a finger also count as input.
        if (NoUINoise())
            Game.player.CausedInput();
        if (touch.Phase is TouchPhase.Moved or TouchPhase.Stationary)
            Hold(dt);
        else if (touch.Phase is TouchPhase.Ended or TouchPhase.Canceled)
            End();
    }

    static bool IsOnRightSide => Math.Clamp(ScreenPosition.X / Screen.Width, 0, 1) >= 0.5f;

    static bool Attacks => IsOnRightSide != Game.gameSettings.leftyMode;

    public static bool IsSpecialHeld => Game.player.specialAttack is { active: true, stoppedSpecial: false };

    static void Begin()
    {
        if (!Attacks)
            Game.player.Block();
        else if (!Game.player.IsSuperActive() && !Game.player.IsInCastMode())
            Swing();
        ResetDelta();
    }

    static void Swing() => Game.player.UseWeapon();

    static void Hold(float dt)
    {
        var player = Game.player;
        if (!player.IsSwitchingLanes)
            TotalDelta += ScreenPosition - LastScreenPosition;
        HoldTime += dt;
        LastScreenPosition = ScreenPosition;
        TrySwipe(player);
        if (Attacks && HoldTime > Game.Def.inputBlockTime && player.CanStartSpecial && CanUseInput() && NoUINoise())
            player.specialAttack.StartHoldingSpecial();
    }

    /// <summary>Called when the weapon key is pressed.</summary>
    public static void PressWeaponKey()
    {
        // In this lesson a normal attack would kill the monster that is meant for the charged attack.
        if (PopupTip.TeachesToCharge || !CanUseInput())
            return;
        var player = Game.player;
        if (player.IsSuperActive())
            player.SuperAttackNearest();
        else
            player.UseWeapon();
    }

    /// <summary>Adds a key to the touches, as a finger at that position.</summary>
    public static void TickKBInput(List<Touch> Touches, Key Key, int TouchId, Vector2 Position)
    {
        if (Input.WasPressed(Key))
            Touches.Add(new Touch(TouchId, Position, TouchPhase.Began));
        else if (Input.WasReleased(Key))
            Touches.Add(new Touch(TouchId, Position, TouchPhase.Ended));
        else if (Input.IsHeld(Key))
            Touches.Add(new Touch(TouchId, Position, TouchPhase.Moved));
    }

    static float keyTime;

    /// <summary>Holding the weapon key charges an attack, like holding a finger.</summary>
    public static void TickWeaponKey(float dt)
    {
        var player = Game.player;
        if (Input.IsHeld(Key.D))
        {
            keyTime += dt;
            if (keyTime > Game.Def.inputBlockTime && player.CanStartSpecial && CanUseInput())
                player.specialAttack.StartHoldingSpecial();
            return;
        }
        if (keyTime > 0 && IsSpecialHeld)
            player.UseSpecialAttack();
        keyTime = 0;
    }

    static void End()
    {
        ResetTouch();
        var player = Game.player;
        if (IsSpecialHeld)
            player.UseSpecialAttack();
        else if (CanUseInput() && NoUINoise() && !player.IsSwitchingLanes)
            Tap(player);
        HandleTutorialInput(IsOnRightSide);
    }

    /// <summary>Handles a tap: an action that waits for a target gets this position; otherwise the tap is a normal attack.</summary>
    static void Tap(Player player)
    {
        var place = Game.mainCamera.ScreenToWorld(ScreenPosition);
        if (player.IsSuperActive())
            player.SuperHandleTouch(place);
        else if (player.IsInCastMode())
            player.HandleActiveActionInCastMode(place);
        else if (Attacks)
            Swing();
    }

    static void ResetTouch()
    {
        LastScreenPosition = ScreenPosition;
        ResetDelta();
        (HoldTime, DidShortSwap, ActiveFingerId) = (0, false, NoFinger);
    }

    /// <summary>Reports taps to the tutorial, except those on buttons.</summary>
    static void HandleTutorialInput(bool IsOnRightSide)
    {
        if (NoUINoise())
            Game.HandleTutorialTouch(IsOnRightSide);
    }

    [StaticReset]
    public static void Reset()
    {
        ScreenPosition = Vector2.Zero;
        (keyTime, onCoveredButton) = (0, false);
        ResetTouch();
        (CurrentSwipeShortDist, CurrentSwipeLongDist) = (0, 0);
        onLaneSwap = null;
    }

    // Dragging sideways to change lanes.

    /// <summary>True when this touch has already used its quick swipe.</summary>
    public static bool DidShortSwap;

    /// <summary>The swipe distances, in world units.</summary>
    public static float CurrentSwipeShortDist;
    public static float CurrentSwipeLongDist;

    /// <summary>Raised when the hero has changed lanes: true for a change to the right.</summary>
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
        else if (
            !DidShortSwap
            && HoldTime > Game.Def.inputSwipeShortTime
            && HandleLaneSwap(player, TotalDelta.X, Game.WorldToScreenDistance(CurrentSwipeShortDist))
        )
        {
            ResetDelta();
            DidShortSwap = true;
        }
    }

    /// <summary>Returns true when the hero changes lanes.</summary>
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
