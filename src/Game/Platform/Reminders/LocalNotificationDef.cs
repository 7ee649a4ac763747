namespace Emberway;

public class LocalNotificationDef
{
    public LocalNotificationType type;
    public bool androidVibrate = true;
    public bool androidLightBlink = true;
    public bool androidPlaySound = true;
    public string androidIconLarge = "";
    public string androidIconSmall = "";

    public string LocalizedTitle => Game.TEXT($"local_notification_title_{(int)type}");

    public string LocalizedMessage => Game.TEXT($"local_notification_body_{(int)type}");
}
