namespace Emberway;

public class NewsDef
{
    public int id;
    public bool enabled;
    public string niceName = "";
    public bool iconIsURL;
    public string icon = "";
    public SerializableDateTime showTime = new();
    public bool showNotifyMe;
    public SerializableDateTime notifTime = new();
    public NewsLocVersion[] localizedTexts = [];
    public OrvLink[] orvLinks = [];
    public bool showAvailableFor;
    public int availableMinutes;

    public bool Available()
    {
        var now = ServerManager.CurrentDateTime;
        var start = showTime.ToDateTime;
        return enabled && now >= start && (!showAvailableFor || now < start.AddMinutes(availableMinutes));
    }
}
