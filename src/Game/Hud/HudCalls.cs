namespace Emberway;

/// <summary>What the run has to say to the player. The HUD listens while it is open; without it nobody does.</summary>
public static class HudCalls
{
    /// <summary>A short text with an icon that follows something of the world.</summary>
    public static event Action<Transform, Vector2, string, UIOrvAnimClip?>? MiniShoutout;

    public static void ShowMiniShoutout(Transform follow, Vector2 offset, string text, UIOrvAnimClip? icon) => MiniShoutout?.Invoke(follow, offset, text, icon);

    public static void Reset() => MiniShoutout = null;
}
