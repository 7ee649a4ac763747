namespace Emberway;

/// <summary>
/// Turns the touches of a run into what the hero does; the HUD calls it while it is open. It follows one finger at a time:
/// one half of the screen attacks, and gathers strength while it is held, the other guards.
/// </summary>
public static class GameInput
{
    const int NoFinger = -1;

    /// <summary>Seconds that the followed finger has been down.</summary>
    public static float HoldTime;

    /// <summary>Screen pixels that it has been dragged since the last lane change.</summary>
    public static Vector2 TotalDelta;

    public static Vector2 LastScreenPosition;
    public static Vector2 ScreenPosition;
    public static int ActiveFingerId = NoFinger;

    public static bool CanUseInput() => Game.playerCanUseInput && !Game.player.isSleepingOrStunned;

    /// <summary>The touch didn't begin on the interface.</summary>
    public static bool NoUINoise() => !UIPointer.IsOnInterface;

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

    /// <summary>A finger that was lifted while nobody looked would otherwise be followed for ever.</summary>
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
            if (CanUseInput() && NoUINoise())
                Begin();
        }
        // A guard and a held finger are the player's too.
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

    /// <summary>Units before the hero at which a tap would be.</summary>
    const float Ahead = 3;

    /// <summary>In the super form the key strikes at a place: at the nearest monster, or straight ahead.</summary>
    public static void PressWeaponKey()
    {
        // A quick hit would leave no monster for the charged one.
        if (PopupTip.TeachesToCharge)
            return;
        var player = Game.player;
        if (!player.IsSuperActive())
        {
            player.UseWeapon();
            return;
        }
        var nearest = ActorFactory.currentOnScreenMonsters.MinBy(monster => Vector2.Distance(monster.Position.Vec2(), player.Position));
        player.SuperHandleTouch(nearest?.Position ?? new Vector3(player.Position.AddY(Ahead), 0));
    }

    static float keyTime;

    /// <summary>The key of the weapon gathers strength like a finger that is held.</summary>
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

    /// <summary>What waits for a target gets it; without such a thing the release is another swing.</summary>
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

    /// <summary>Reports taps to the tutorial. Buttons don't count.</summary>
    static void HandleTutorialInput(bool IsOnRightSide)
    {
        if (NoUINoise())
            Game.HandleTutorialTouch(IsOnRightSide);
    }

    [StaticReset]
    public static void Reset()
    {
        ScreenPosition = Vector2.Zero;
        keyTime = 0;
        ResetTouch();
        (CurrentSwipeShortDist, CurrentSwipeLongDist) = (0, 0);
        onLaneSwap = null;
    }

    // Drags to the side, which ask the hero for another lane.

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
