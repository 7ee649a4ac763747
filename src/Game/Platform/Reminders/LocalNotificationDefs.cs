namespace Emberway;

/// <summary>The reminders, by type.</summary>
public sealed class LocalNotificationDefs : OrvData
{
    public LocalNotificationDef[] notificationDefs = [];

    Dictionary<LocalNotificationType, LocalNotificationDef> table = [];

    public static LocalNotificationDef? GetNotificationForType(LocalNotificationType type) => Game.Def.localNotificationDefs.table.GetValueOrDefault(type);

    protected override void OnEnable() => table = notificationDefs.FirstBy(def => def.type);
}
