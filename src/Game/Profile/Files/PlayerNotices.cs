namespace Emberway;

/// <summary>Notices from before there is an interface, or from places that have none. The hub shows them one by one.</summary>
public static class PlayerNotices
{
    static readonly Queue<PlayerNotice> waiting = [];

    public static int Count => waiting.Count;

    /// <summary>Says each thing once, however often it happens until it is shown.</summary>
    public static void Add(PlayerNotice notice)
    {
        if (waiting.All(other => other.Body != notice.Body))
            waiting.Enqueue(notice);
    }

    public static PlayerNotice? Take() => waiting.TryDequeue(out var notice) ? notice : null;

    public static void Reset() => waiting.Clear();
}
