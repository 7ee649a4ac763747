namespace Emberway;

/// <summary>A light effect out of a small fixed stock. It is free while it has no time to live.</summary>
public class FXBase
{
    public SceneObject gameObject = null!;

    /// <summary>Seconds since it was shown.</summary>
    public float Timer;

    /// <summary>Seconds that it is shown.</summary>
    public float LifeTime;

    public Transform Transform => gameObject.Transform;
}
