namespace Emberway;

/// <summary>Messages from code that runs before the interface exists or has no access to it. The hub shows them one at a time.</summary>
public static class PlayerNotices
{
    static readonly Queue<PlayerNotice> waiting = [];
    static readonly HashSet<string> said = [];

    public static int Count => waiting.Count;

    /// <summary>Adds each message only once: otherwise a full disk, for example, would open one window after another.</summary>
    public static void Add(PlayerNotice notice)
    {
        if (said.Add(notice.Body))
            waiting.Enqueue(notice);
    }

    public static PlayerNotice? Take() => waiting.TryDequeue(out var notice) ? notice : null;

    /// <summary>Shows the next message, unless another popup is open or about to open.</summary>
    public static void Tick()
    {
        if (Count == 0 || !UI.IsInScreenGame() || UI.IsBusyWithPopups() || Take() is not { } notice)
            return;
        var body = notice.Values.Aggregate(Game.TEXT(notice.Body), (text, value) => text.Replace($"{{{value.Name}}}", value.Value));
        UI.ShowConfirmation(
            new OkRequest
            {
                title = Game.TEXT(notice.Title),
                body = body,
                isLegendaryPopUp = notice.Values.Length > 0,
            }
        );
    }

    /// <summary>Ends when the player has closed all messages.</summary>
    public static IEnumerator WaitUntilRead()
    {
        yield return Wait.While(() => Count > 0 || UI.IsBusyWithPopups());
    }

    [StaticReset]
    public static void Reset()
    {
        waiting.Clear();
        said.Clear();
    }
}
