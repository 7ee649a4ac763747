namespace Emberway;

/// <summary>What this device stores about its player: badges, and what has already been shown. It isn't copied to other devices.</summary>
public sealed class LocalData
{
    /// <summary>The number of seen news items that are remembered; far more than are ever shown at once.</summary>
    const int MostSeenNews = 100;

    /// <summary>A random id for this installation in reports. It contains nothing about the machine.</summary>
    public string installId = Guid.NewGuid().ToString("N");

    public int lastMailCheckUnixTimestamp;
    public List<NotificationInst> notifications = [];

    /// <summary>Map events that happen only once.</summary>
    public List<long> seenNodeEventIds = [];

    public List<TipState> playerTips = [.. Enumerable.Repeat(TipState.NotSeen, (int)TipType.Count)];
    public List<DialogueSeenTracker> seenDialogues = [];
    public List<CutSceneId> seenCutScenes = [];
    public bool neverRateUs;
    public bool laterSet;
    public int rateUsLaterUnixTimestamp;
    public bool closedNamePopup;
    public List<PersistentNewsNotif> persistentNewsNotifs = [];
    public List<int> seenNews = [];

    readonly Dictionary<NotificationType, HashSet<long>> badges = [];

    public int LastMailCheckIn => lastMailCheckUnixTimestamp;

    public void CheckedMail() => lastMailCheckUnixTimestamp = ServerManager.CurrentUnixTime;

    /// <summary>Adjusts the length of the list of tips to this version, and groups the badges by type.</summary>
    public void OnPostLoad()
    {
        if (playerTips.Count > (int)TipType.Count)
            playerTips.RemoveRange((int)TipType.Count, playerTips.Count - (int)TipType.Count);
        while (playerTips.Count < (int)TipType.Count)
            playerTips.Add(TipState.NotSeen);
        badges.Clear();
        foreach (var notification in notifications)
            GetNotificationsForType(notification.type).Add(notification.id);
    }

    public HashSet<long> GetNotificationsForType(NotificationType type)
    {
        if (!badges.TryGetValue(type, out var ids))
            badges.Add(type, ids = []);
        return ids;
    }

    public void AddNotification(long id, NotificationType type)
    {
        if (GetNotificationsForType(type).Add(id))
            notifications.Add(new NotificationInst { id = id, type = type });
    }

    /// <summary>Returns true when there was a badge for that id, and removes it: the caller is now responsible for showing it.</summary>
    public bool CheckForNotification(long id, NotificationType type)
    {
        if (!GetNotificationsForType(type).Remove(id))
            return false;
        notifications.RemoveAll(notification => notification.type == type && notification.id == id);
        return true;
    }

    public void SetDialogueSeen(DialogueTreeId tree, int dialogueId)
    {
        if (tree is >= DialogueTreeId.None and < DialogueTreeId.Count && !HasDialogueBeenSeen(tree, dialogueId))
            seenDialogues.Add(new DialogueSeenTracker { dialogueTreeId = tree, dialogueId = dialogueId });
    }

    public bool HasDialogueBeenSeen(DialogueTreeId tree, int dialogueId) =>
        seenDialogues.Exists(seen => seen.dialogueTreeId == tree && seen.dialogueId == dialogueId);

    public void SetCutSceneSeen(CutSceneId sceneId)
    {
        if (!HasCutSceneBeenSeen(sceneId))
            seenCutScenes.Add(sceneId);
    }

    public bool HasCutSceneBeenSeen(CutSceneId id) => seenCutScenes.Contains(id);

    public bool HasSeenNewsItem(int id) => seenNews.Contains(id);

    public void MarkNewsItemsSeen(IEnumerable<int> ids)
    {
        seenNews.AddRange(ids.Except(seenNews).ToArray());
        // The calendar's news items go on for years and old ones never return, so only the latest are remembered.
        foreach (var past in seenNews.Where(id => id >= NewsGifts.FirstOfCalendar).SkipLast(MostSeenNews).ToArray())
            seenNews.Remove(past);
        Game.SaveLocalDataToDisk();
    }

    public bool HasSetNewPersistentNewsNotif(int id) => persistentNewsNotifs.Exists(notif => notif.notifId == id);

    public void SetNewPersistentNewsNotif(NewsDef news)
    {
        if (!HasSetNewPersistentNewsNotif(news.PersistentNewsId))
            persistentNewsNotifs.Add(PersistentNewsNotif.Of(news));
    }
}
