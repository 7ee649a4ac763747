namespace Emberway;

public partial class RushDef
{
    public RushId rushId;
    public string previewTime = "";
    public ServerTimeSpan timeSpan = new();
    public RushRewardGear[] rushRewardGear = [];
    public int tierMultiple = 10;
    public int bundleId = -1;
    public int minuteCooldown = 30;
}
