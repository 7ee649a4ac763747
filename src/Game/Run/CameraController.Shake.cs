namespace Emberway;

public sealed partial class CameraController
{
    static float _shakeTimer;
    static float _shakeAmount;

    public static void ScreenShake(CameraShakeType type)
    {
        switch (type)
        {
            case CameraShakeType.Small:
                TinyScreenShake();
                break;
            case CameraShakeType.Medium:
                MediumScreenShake();
                break;
            case CameraShakeType.Large:
                LargeScreenShake();
                break;
        }
    }

    public static void TinyScreenShake() => CameraShake(0.03f, 0.07f);

    /// <summary>A small shake for frequent events. It is skipped while another shake is running.</summary>
    public static void Jolt(float amount)
    {
        if (_shakeTimer <= 0)
            CameraShake(amount, 0.08f);
    }

    public static void MediumScreenShake() => CameraShake(0.1f, 0.2f);

    public static void LargeScreenShake() => CameraShake(0.2f, 0.3f);

    /// <summary>Starts a shake, which replaces a running one and uses the same centre.</summary>
    public static void CameraShake(float amount, float duration)
    {
        if (_shakeTimer <= 0 && camTransform.Exists())
            currentPosition = camTransform.Position.Vec2();
        (_shakeAmount, _shakeTimer) = (amount, duration);
    }

    /// <summary>Uses whole pixels, also for the final position, so that the world doesn't shimmer.</summary>
    static void Shake(float dt)
    {
        if (_shakeTimer <= 0)
            return;
        _shakeTimer = MathF.Max(0, _shakeTimer - dt);
        if (_shakeTimer == 0)
            Place(RoundToNearestPixel(currentPosition));
        else
            camTransform!.Position = new Vector3(RoundToNearestPixel(currentPosition + Rng.InsideUnitCircle * _shakeAmount), camTransform.Position.Z);
    }
}
