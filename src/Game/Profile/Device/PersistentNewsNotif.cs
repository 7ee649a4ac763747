namespace Emberway;

public sealed class PersistentNewsNotif
{
    public int notifId;
    public long notifDateTicks;
}
