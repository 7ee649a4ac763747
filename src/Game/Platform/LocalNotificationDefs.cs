namespace Emberway;

/// <summary>Reminders by type.</summary>
public sealed partial class LocalNotificationDefs : OrvData
{
    public LocalNotificationDef[] notificationDefs = [];

    public static Dictionary<LocalNotificationType, LocalNotificationDef> _notificationsByType = [];

    protected override void OnEnable() => _notificationsByType = notificationDefs.FirstBy(def => def.type);
}
