namespace Emberway;

/// <summary>Notices from before there is an interface, or from places that have none. The hub shows them one by one.</summary>
public static class PlayerNotices
{
    static readonly Queue<PlayerNotice> waiting = [];
    static readonly HashSet<string> said = [];

    public static int Count => waiting.Count;

    /// <summary>Says each thing once: a disk that stays full must not bury the game under windows.</summary>
    public static void Add(PlayerNotice notice)
    {
        if (said.Add(notice.Body))
            waiting.Enqueue(notice);
    }

    public static PlayerNotice? Take() => waiting.TryDequeue(out var notice) ? notice : null;

    /// <summary>Shows the next one, unless another window is open or about to be.</summary>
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

    /// <summary>Ends when the player has read them all.</summary>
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
