namespace Emberway;

/// <summary>The reminders, by type.</summary>
public sealed class LocalNotificationDefs : OrvData
{
    public LocalNotificationDef[] notificationDefs = [];

    Dictionary<LocalNotificationType, LocalNotificationDef> table = [];

    public static Dictionary<LocalNotificationType, LocalNotificationDef> _notificationsByType => Game.Def.localNotificationDefs.table;

    protected override void OnEnable() => table = notificationDefs.FirstBy(def => def.type);
}
