namespace Emberway;

/// <summary>
/// An idle motion: the object swings, spins, floats, pulses or glows, in waves of a shared clock that also runs while the game is paused.
/// Deactivating it restores the original state. Speeds are in radians per second.
/// </summary>
public sealed class UILiveEffect : UIMotion
{
    float accumTime;
    float curConstantRot;
    Vector2 originalLocalPos;
    Vector2 originalLocalScale;
    float originalRot;

    /// <summary>Spins the object; takes precedence over swinging.</summary>
    public bool rotateConstant;
    public float rotSpeedConstant = 1;

    /// <summary>Swings the object.</summary>
    public bool rotate;
    public float rotationSpeed = 1;
    public float rotationAmout = 45;

    /// <summary>Floats up and down; takes precedence over moving sideways.</summary>
    public bool floatUpDown;
    public bool onlyFloatUp;
    public bool floatLeftRight;
    public float floatSpeed = 1;
    public float floatAmount;

    public bool bulge;
    public Vector2 bulgeSpeed;
    public Vector2 bulgeAmount;

    protected override void OnEnable()
    {
        base.OnEnable();
        originalLocalPos = Transform.LocalPosition.Vec2();
        originalLocalScale = Transform.LocalScale.Vec2();
        originalRot = Transform.Rotation;
        FindTarget();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Transform.Rotation = originalRot;
        Transform.LocalScale = new Vector3(originalLocalScale, 1);
        Transform.LocalPosition = new Vector3(originalLocalPos, 0);
        accumTime = 0;
        ResetPulse();
    }

    protected override void Advance(float dt)
    {
        accumTime += Clock.UnscaledDelta;
        Turn();
        Float();
        if (bulge)
            Transform.LocalScale = new Vector3(
                originalLocalScale.X + Wave(bulgeSpeed.X) * bulgeAmount.X,
                originalLocalScale.Y + Wave(bulgeSpeed.Y) * bulgeAmount.Y,
                1
            );
        Pulse();
    }

    float Wave(float speed) => MathF.Sin(accumTime * speed);

    void Turn()
    {
        if (rotateConstant)
            Transform.Rotation = curConstantRot += Clock.UnscaledDelta * rotSpeedConstant;
        else if (rotate)
            Transform.Rotation = rotationAmout * Wave(rotationSpeed);
    }

    void Float()
    {
        var away = Wave(floatSpeed) * floatAmount;
        if (floatUpDown)
            Transform.LocalPosition = new Vector3(originalLocalPos.X, originalLocalPos.Y + (onlyFloatUp ? away / 2 + 1 : away), 0);
        else if (floatLeftRight)
            Transform.LocalPosition = new Vector3(originalLocalPos.X + away, originalLocalPos.Y, 0);
    }

    // The sprite renderer whose alpha changes; without one, the widget on the same object is used.

    SpriteRenderer? r;
    UIWidget? uiR;
    float originalAlpha;

    public bool useAlphaPulse;
    public float alphaMax;
    public float alphaMin;
    public float alphaPulseSpeed;

    /// <summary>The first colour is restored when the motion is deactivated.</summary>
    public bool useColorPulse;
    public Color color1;

    void FindTarget()
    {
        if (!useAlphaPulse && !useColorPulse)
            return;
        r = Object.Get<SpriteRenderer>();
        uiR = r is null ? Object.Get<UIWidget>() : null;
        originalAlpha = uiR?.Alpha ?? 1;
    }

    void Pulse()
    {
        if (useAlphaPulse)
            SetAlpha(float.Lerp(alphaMin, alphaMax, Wave(alphaPulseSpeed) / 2 + 0.5f));
    }

    void ResetPulse()
    {
        if (useColorPulse && r is not null)
            r.Color = color1;
        else if (useColorPulse && uiR is not null)
            uiR.Color = color1;
        if (useAlphaPulse)
            SetAlpha(originalAlpha);
    }

    void SetAlpha(float alpha)
    {
        if (r is not null)
            r.Color = r.Color.WithAlpha(alpha);
        else if (uiR is not null)
            uiR.Alpha = alpha;
    }
}
