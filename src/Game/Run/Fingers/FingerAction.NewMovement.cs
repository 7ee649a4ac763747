namespace Emberway;

/// <summary>The variant in which a touch acts after a moment, while it is still down, and may steer the hero by where it is.</summary>
public sealed partial class FingerAction
{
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
            PerformActions(true, true);
    }

    /// <summary>The picture's thirds stand for the lanes; he is asked towards the finger's while it moves that way.</summary>
    void Steer()
    {
        _absoluteLocked |= Drag.LengthSquared() > Game.Def.dragToMoveDistance;
        if (!_absoluteLocked)
            return;
        var margin = Game.Def.absoluteMargin;
        var wanted = curScreenPosition.X < margin ? LanePosition.LeftLane : curScreenPosition.X > 1 - margin ? LanePosition.RightLane : LanePosition.CenterLane;
        if (wanted < Hero.currentLane && SidewaysSpeed < 0)
            Hero.MoveLeftOneLane();
        else if (wanted > Hero.currentLane && SidewaysSpeed > 0)
            Hero.MoveRightOneLane();
    }
}
