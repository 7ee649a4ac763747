namespace Emberway;

/// <summary>How long and how far the view still shakes.</summary>
public sealed partial class CameraController : Component
{
    static float _shakeTimer;
    static float _shakeAmount;

    public static void ScreenShake(CameraShakeType type)
    {
        switch (type)
        {
            case CameraShakeType.Small: TinyScreenShake(); break;
            case CameraShakeType.Medium: MediumScreenShake(); break;
            case CameraShakeType.Large: LargeScreenShake(); break;
        }
    }

    public static void TinyScreenShake() => CameraShake(0.03f, 0.07f);

    public static void MediumScreenShake() => CameraShake(0.1f, 0.2f);

    public static void LargeScreenShake() => CameraShake(0.2f, 0.3f);

    /// <summary>Takes the place of a shake that is still running.</summary>
    public static void CameraShake(float amount, float duration)
    {
        _shakeAmount = amount;
        _shakeTimer = duration;
    }
}
