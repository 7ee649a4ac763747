namespace Emberway;

/// <summary>
/// Experimental controls for several fingers at once, in two variants. Players use <see cref="GameInput"/>. Each finger has its own record; positions
/// are fractions of the screen, from 0 to 1.
/// </summary>
public sealed class FingerAction
{
    const float DRAG_ANGLE_THRESHOLD = 15;
    const int INITIAL_POOL_SIZE = 3;

    static readonly Queue<FingerAction> _touchPool = [];
    static readonly Dictionary<int, FingerAction> _activeLookup = [];

    Vector2 curScreenPosition;
    Vector2 lastScreenPosition;
    Vector2 _dragToMoveAnchorScreenPosition;
    Vector3 worldPosition;
    int _fingerId;
    float _touchTime;
    bool _uiTouch;
    bool _rightStart;

    static Player Hero => Game.player;

    Vector2 Drag => curScreenPosition - _dragToMoveAnchorScreenPosition;

    bool MayStartSpecial => _rightStart && Hero.CanStartSpecial && _touchTime > Game.Def.specialAttackDefs.specialAttackStartTime;

    public static void StaticInitialize()
    {
        ResetStatics();
        for (var i = 0; i < INITIAL_POOL_SIZE; i++)
            _touchPool.Enqueue(new FingerAction());
    }

    [StaticReset]
    public static void ResetStatics()
    {
        _touchPool.Clear();
        _activeLookup.Clear();
    }

    /// <summary>Updates the fingers. A new finger is only recorded and starts to act in the next step.</summary>
    public static void ProcessTouches(List<Touch> touches, float dt)
    {
        foreach (var touch in touches)
        {
            if (touch.Phase != TouchPhase.Began && _activeLookup.TryGetValue(touch.Id, out var finger))
                finger.Update(touch, dt);
            else
                Unpool(touch);
        }
    }

    static void Unpool(Touch thisTouch)
    {
        if (!_activeLookup.TryGetValue(thisTouch.Id, out var finger))
            _activeLookup[thisTouch.Id] = finger = _touchPool.TryDequeue(out var free) ? free : new FingerAction();
        finger.curScreenPosition = finger._dragToMoveAnchorScreenPosition = PartOfPicture(thisTouch);
        (finger._fingerId, finger._touchTime) = (thisTouch.Id, 0);
        (finger._uiTouch, finger._rightStart) = (!GameInput.NoUINoise(), finger.curScreenPosition.X >= 0.5f);
        finger._absoluteLocked = finger._actionTriggered = false;
    }

    static void Repool(FingerAction finishedFinger)
    {
        _activeLookup.Remove(finishedFinger._fingerId);
        _touchPool.Enqueue(finishedFinger);
    }

    static Vector2 PartOfPicture(Touch touch) => Vector2.Clamp(touch.Position / new Vector2(Screen.Width, Screen.Height), Vector2.Zero, Vector2.One);

    void Update(Touch myTouch, float dt)
    {
        _touchTime += dt;
        (lastScreenPosition, curScreenPosition) = (curScreenPosition, PartOfPicture(myTouch));
        worldPosition = Game.mainCamera.ScreenToWorld(myTouch.Position);
        if (myTouch.Phase is TouchPhase.Ended or TouchPhase.Canceled)
        {
            if (!_uiTouch)
                Lift();
            Repool(this);
        }
        else if (!_uiTouch && ScreenDebug.useNewMovement)
        {
            HoldNew();
        }
        else if (!_uiTouch)
        {
            HoldClassic();
        }
    }

    void Lift()
    {
        if (Game.playerCanUseInput)
        {
            Hero.CausedInput();
            var def = Game.Def;
            if (ScreenDebug.useNewMovement || _touchTime >= MathF.Max(def.classicHoldTimeToActThreshold, def.inputBlockTime))
                ReleaseSpecial();
            else
                PerformActions(_touchTime < def.classicHoldTimeToActThreshold, _touchTime < def.inputBlockTime);
        }
        Game.HandleTutorialTouch(_rightStart);
    }

    /// <summary>The classic variant: taps act when the finger is lifted.</summary>
    void HoldClassic()
    {
        if (MayStartSpecial && GameInput.CanUseInput())
        {
            Hero.CausedInput();
            Hero.specialAttack.StartHoldingSpecial();
        }
        if (_touchTime >= Game.Def.classicHoldTimeToMoveThreshold && Drag.LengthSquared() >= Game.Def.dragToMoveDistance && TrySwipe())
            _dragToMoveAnchorScreenPosition = curScreenPosition;
    }

    /// <summary>Returns true when the drag is sideways, even if the hero can't change lanes.</summary>
    bool TrySwipe()
    {
        var angle = float.RadiansToDegrees(MathF.Atan2(MathF.Abs(Drag.Y), Drag.X));
        if (angle <= DRAG_ANGLE_THRESHOLD)
            Hero.MoveRightOneLane();
        else if (angle >= 180 - DRAG_ANGLE_THRESHOLD)
            Hero.MoveLeftOneLane();
        else
            return false;
        return true;
    }

    void PerformActions(bool maySwing, bool mayGuard)
    {
        if (Hero.IsInCastMode())
            Hero.HandleActiveActionInCastMode(worldPosition);
        else if (Hero.IsSuperActive())
            Hero.SuperHandleTouch(worldPosition);
        else if (GameInput.IsSpecialHeld)
            Hero.UseSpecialAttack();
        else if (_rightStart && maySwing)
            Hero.UseWeapon();
        else if (!_rightStart && mayGuard)
            Hero.Block();
    }

    static void ReleaseSpecial()
    {
        if (GameInput.IsSpecialHeld)
            Hero.UseSpecialAttack();
    }

    // The second variant: a touch acts after a short time while it is still down, and its position can steer the hero.

    bool _actionTriggered;
    bool _absoluteLocked;

    float SidewaysSpeed => curScreenPosition.X - lastScreenPosition.X;

    void HoldNew()
    {
        if (Game.playerCanUseInput)
            Act();
        if (ScreenDebug.enableAbsoluteMovement && _touchTime >= Game.Def.absoluteMoveHoldThreshold)
            Steer();
    }

    void Act()
    {
        Hero.CausedInput();
        if (_actionTriggered || _touchTime < Game.Def.holdTimeToActThreshold)
        {
            if (MayStartSpecial)
                Hero.specialAttack.StartHoldingSpecial();
            return;
        }
        _actionTriggered = true;
        if (MathF.Abs(SidewaysSpeed) < Game.Def.dragToMoveDistance || !TrySwipe())
            PerformActions(maySwing: true, mayGuard: true);
    }

    /// <summary>Each third of the screen stands for a lane. The hero moves to the finger's lane while the finger moves in that direction.</summary>
    void Steer()
    {
        _absoluteLocked |= Drag.LengthSquared() > Game.Def.dragToMoveDistance;
        if (!_absoluteLocked)
            return;
        var margin = Game.Def.absoluteMargin;
        var wanted =
            curScreenPosition.X < margin ? LanePosition.LeftLane
            : curScreenPosition.X > 1 - margin ? LanePosition.RightLane
            : LanePosition.CenterLane;
        if (wanted < Hero.currentLane && SidewaysSpeed < 0)
            Hero.MoveLeftOneLane();
        else if (wanted > Hero.currentLane && SidewaysSpeed > 0)
            Hero.MoveRightOneLane();
    }
}
