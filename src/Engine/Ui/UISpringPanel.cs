using System.Numerics;

namespace Emberway.Engine;

/// <summary>Moves a panel to a position, fast at first, and keeps its clip area in place.</summary>
public sealed class UISpringPanel : UIMotion
{
    Vector3? target;
    Action? finished;

    /// <summary>The spring's strength; with a hundred million the panel arrives in the next step.</summary>
    public float Strength { get; set; } = 8;

    public bool Moving => target is not null;

    /// <param name="place">The panel's target, in its parent's pixels.</param>
    public static UISpringPanel Begin(SceneObject panel, Vector3 place, float strength, Action? finished = null)
    {
        panel.Get<UIScrollView>()?.Stop();
        var spring = panel.GetOrAdd<UISpringPanel>();
        (spring.target, spring.Strength, spring.finished) = (place, strength, finished);
        return spring;
    }

    /// <summary>Stops the movement without calling the callback.</summary>
    public void Stop() => (target, finished) = (null, null);

    protected override void Advance(float dt)
    {
        if (target is not { } place)
            return;
        var left = place - Transform.LocalPosition;
        var step = left * (1 - MathF.Exp(-Strength * dt));
        var arrives = (left - step).LengthSquared() < 0.05f;
        Move(arrives ? left : step);
        if (!arrives)
            return;
        var told = finished;
        Stop();
        told?.Invoke();
    }

    void Move(Vector3 distance)
    {
        var scale = Transform.LocalScale;
        Transform.LocalPosition += distance;
        if (Object.Get<UIPanel>() is { } panel)
            panel.ClipOffset -= new Vector2(distance.X / scale.X, distance.Y / scale.Y);
        Object.Get<UIScrollView>()?.ShowOnBars();
    }
}
