namespace Emberway;

/// <summary>Small things that everybody needs.</summary>
public sealed partial class Game
{
    /// <summary>How finely the height of things decides which lies in front.</summary>
    const float SortingSteps = 25;

    /// <summary>Counts a timer down; true on the step on which it runs out. One that is already out never does.</summary>
    public static bool DecrementTimer(ref float timer, float dt)
    {
        if (timer <= 0)
            return false;
        timer = Math.Max(timer - dt, 0);
        return timer == 0;
    }

    /// <summary>What stands lower lies in front.</summary>
    public static int GetSortOrderDepending(Transform transform, float offsetY = 0) => -(int)MathF.Round((transform.Position.Y + offsetY) * SortingSteps);

    public static void SetSortOrderDepending(SpriteRenderer renderer, Transform transform, float offsetY = 0) =>
        renderer.SortingOrder = GetSortOrderDepending(transform, offsetY);

    public static void SetSortOrderDepending(IReadOnlyList<SpriteRenderer> renderers, float offsetY = 0)
    {
        for (var i = 0; i < renderers.Count; i++)
            SetSortOrderDepending(renderers[i], renderers[i].Transform, offsetY);
    }

    public static float WorldToScreenDistance(float distance) => distance * screenUnitsPerWorldUnit;

    /// <summary>Where the pointer is in the world of the run.</summary>
    public static Vector2 WorldClickPos => mainCamera.ScreenToWorld(Input.Pointer).Vec2();
}
