namespace Emberway;

/// <summary>What this device remembers of its player: badges, and what he was already shown. It never travels.</summary>
public sealed partial class LocalData
{
    /// <summary>Tells this installation from others in reports, and says nothing about the machine.</summary>
    public string installId = Guid.NewGuid().ToString("N");

    public int lastMailCheckUnixTimestamp;
    public List<NotificationInst> notifications = [];

    /// <summary>Events of the map that happen once.</summary>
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

    /// <summary>Gives the list of tips the length that this version needs, and sorts the badges by kind.</summary>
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

    /// <summary>Whether a badge was waiting for that thing. It is handed over: whoever asked shows it from now on.</summary>
    public bool CheckForNotification(long id, NotificationType type)
    {
        if (!GetNotificationsForType(type).Remove(id))
            return false;
        notifications.RemoveAll(notification => notification.type == type && notification.id == id);
        return true;
    }
}
