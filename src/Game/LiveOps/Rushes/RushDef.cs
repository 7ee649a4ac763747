namespace Emberway;

public class RushDef
{
    public RushId rushId;
    public string previewTime = "";
    public ServerTimeSpan timeSpan = new();
    public RushRewardGear[] rushRewardGear = [];
    public int tierMultiple = 10;
    public int bundleId = -1;
    public int minuteCooldown = 30;

    public string Name => AreasExtensions.Name((int)rushId);

    public string LargeIcon => $"area_icon_large_{(int)rushId}";
}
