namespace Emberway;

/// <summary>A light effect from a small fixed pool. It is free while its lifetime is 0.</summary>
public class FXBase
{
    public SceneObject gameObject = null!;

    /// <summary>Seconds since the effect was shown.</summary>
    public float Timer;

    /// <summary>Seconds for which the effect is shown.</summary>
    public float LifeTime;

    public Transform Transform => gameObject.Transform;
}
