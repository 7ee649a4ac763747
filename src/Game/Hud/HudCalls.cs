namespace Emberway;

/// <summary>What the run has to say to the player. The HUD listens while it is open; without it nobody does.</summary>
public static partial class HudCalls
{
    /// <summary>A short text with an icon that follows something of the world.</summary>
    public static event Action<Transform, Vector2, string, UIOrvAnimClip?>? MiniShoutout;

    /// <summary>The paths of a fork, and the place by which the way to it is measured.</summary>
    public static event Action<List<MapPathType>, Vector2>? PathArrowsShown;

    /// <summary>The lane on which the hero has left the fork.</summary>
    public static event Action<LanePosition>? PathArrowsHidden;

    public static event Action<UIOverlayParams>? Overlay;

    public static void ShowMiniShoutout(Transform follow, Vector2 offset, string text, UIOrvAnimClip? icon) => MiniShoutout?.Invoke(follow, offset, text, icon);

    public static void ShowPathArrows(List<MapPathType> paths, Vector2 fork) => PathArrowsShown?.Invoke(paths, fork);

    public static void HidePathArrows(LanePosition lane) => PathArrowsHidden?.Invoke(lane);

    public static void RunOverlay(UIOverlayParams overlay) => Overlay?.Invoke(overlay);

    public static void Reset()
    {
        MiniShoutout = null;
        PathArrowsShown = null;
        PathArrowsHidden = null;
        Overlay = null;
        ResetLoot();
    }
}
