namespace Emberway;

public class LocalNotificationDef
{
    public LocalNotificationType type;
    public bool androidVibrate = true;
    public bool androidLightBlink = true;
    public bool androidPlaySound = true;
    public string androidIconLarge = "";
    public string androidIconSmall = "";
}
