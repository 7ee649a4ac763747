namespace Emberway;

/// <summary>A reminder for a news item, stored on this device.</summary>
public sealed class PersistentNewsNotif
{
    public int notifId;
    public long notifDateTicks;
    public int newsDefId;

    NewsDef? news;

    NewsDef? News => news ??= DefManager.newsDataFile.GetNewsDefById(newsDefId);

    public static PersistentNewsNotif Of(NewsDef news) =>
        new()
        {
            notifId = news.id,
            notifDateTicks = news.notifTime.ToDateTime.Ticks,
            newsDefId = news.id,
            news = news,
        };

    public string Title => News?.NotifTitle ?? "";

    public string Body => News?.NotifBody ?? "";

    /// <summary>Negative when the time has passed.</summary>
    public int SecondsRemaining() => (int)Math.Clamp((new DateTime(notifDateTicks) - ServerManager.CurrentDateTime).TotalSeconds, int.MinValue, int.MaxValue);
}
