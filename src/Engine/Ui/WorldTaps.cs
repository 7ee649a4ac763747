using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Taps on the world behind the interface, as in a fight. They wander, and alternate between places, so they are no <see cref="TapSeries"/>. What appears
/// among them answers after a pause, or when the player insists on it. Whoever aims elsewhere has seen it. <see cref="IUIEvents.ShownSince"/> tells what
/// waits.
/// </summary>
static class WorldTaps
{
    /// <summary>Seconds without a touch in which a player looks at the screen.</summary>
    const float Pause = 0.5f;

    /// <summary>Seconds after the first ignored tap until further ones count.</summary>
    const float Patience = 2;

    /// <summary>Seconds for which taps before the appearance matter.</summary>
    const float Memory = 3;

    /// <summary>How far the taps of a fight stray, in the interface's world.</summary>
    const float Reach = 20 / 150f;

    static readonly List<(double Time, Vector2 Place)> taps = [];
    static double ignoredSince;

    public static void Add(Vector2 place)
    {
        taps.RemoveAll(static tap => Clock.Time - tap.Time > 2 * Memory);
        taps.Add((Clock.Time, place));
    }

    /// <summary>Called at each press on the interface. Returns false when its click must be ignored.</summary>
    public static bool Counts(SceneObject? pressed)
    {
        if (ShownSince(pressed) is not { } since)
            return true;
        if (IsUnseen(pressed))
        {
            if (ignoredSince < since)
                ignoredSince = Clock.Time;
            if (Clock.Time - ignoredSince < Patience)
                return false;
        }
        // The player now uses the interface, and means whatever follows there.
        taps.Clear();
        return true;
    }

    /// <summary>True when the object has appeared where the player was tapping on the world, and the player can't have seen it yet.</summary>
    public static bool IsUnseen(SceneObject? item) =>
        ShownSince(item) is { } since
        && UIPointer.Untouched < Pause
        && item!.Get<Collider2D>() is { } area
        && taps.Exists(tap => tap.Time < since && since - tap.Time < Memory && area.OverlapsCircle(tap.Place, Reach));

    static double? ShownSince(SceneObject? item)
    {
        for (var i = 0; item is not null && i < item.Components.Count; i++)
        {
            if (item.Components[i] is IUIEvents { ShownSince: { } since })
                return since;
        }
        return null;
    }

    public static void Reset()
    {
        taps.Clear();
        ignoredSince = 0;
    }
}
