using Emberway.Utils;

namespace Emberway;

/// <summary>Covers the whole picture, lets something change behind it, and uncovers it again. One at a time.</summary>
public sealed class CmpTransition
{
    const float CoverTime = 0.3f;

    static CmpTransition? Instance;

    public static bool IsActive => Instance is not null;

    /// <param name="onBlackIn">Called once when nothing can be seen any more.</param>
    /// <param name="blackOutCondition">The picture stays covered until it holds.</param>
    /// <returns>None while another one runs.</returns>
    public static CmpTransition? Spawn(int transitionIndex, Vector3? worldPosition, Action? onBlackIn, Func<bool>? blackOutCondition)
    {
        if (IsActive)
            return null;
        Instance = new CmpTransition();
        Game.Run(Begin(onBlackIn, blackOutCondition));
        return Instance;
    }

    static IEnumerator Begin(Action? onBlackIn, Func<bool>? blackOutCondition)
    {
        yield return Cover(0, 1);
        onBlackIn?.Invoke();
        if (blackOutCondition is not null)
            yield return Wait.Until(blackOutCondition);
        yield return Cover(1, 0);
        UI.HideFullScreenColor();
        Instance = null;
    }

    static IEnumerator Cover(float from, float to)
    {
        for (var time = 0f; time < CoverTime; time += Game.dt)
        {
            UI.ShowFullScreenColor(Color.Black, float.Lerp(from, to, time / CoverTime));
            yield return null;
        }
        UI.ShowFullScreenColor(Color.Black, to);
    }

    public static void Reset() => Instance = null;
}
