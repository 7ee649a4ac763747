namespace Emberway;

public sealed class NotificationInst
{
    public NotificationType type;
    public long id;
}
