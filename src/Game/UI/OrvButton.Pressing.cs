namespace Emberway;

/// <summary>The button under the finger.</summary>
public sealed partial class OrvButton
{
    bool hasInitScaling;
    Vector2 originalPressScale;

    public bool holdingDown;

    /// <summary>Seconds that the present press has lasted; views compare it with limits of their own.</summary>
    public float holdTime;

    /// <summary>Takes every release: a button that was switched off under the finger would stay pressed in.</summary>
    public void OnPress(bool pressed)
    {
        if (!pressed)
        {
            CancelPress();
            return;
        }
        if (!_enabled || holdingDown)
            return;
        holdingDown = true;
        Routines.Start(Game.RunCodeWhileCR(() => holdTime += Game.dt, () => holdingDown), Object);
        if (activeOnPress)
            RunButtonCode();
        else
            SetPressScale(PRESS_IN_AMOUNT);
    }

    /// <summary>The finger has left the button: no click comes.</summary>
    public void OnDragOut() => CancelPress();

    void CancelPress()
    {
        if (!holdingDown)
            return;
        holdingDown = false;
        holdTime = 0;
        SetPressScale(1);
    }

    void SetPressScale(float factor)
    {
        var target = alternateBulgeTransform.OrNone() ?? Transform;
        if (!hasInitScaling)
        {
            hasInitScaling = true;
            originalPressScale = new Vector2(target.LocalScale.X, target.LocalScale.Y);
        }
        target.LocalScale = new Vector3(originalPressScale * factor, target.LocalScale.Z);
    }
}
