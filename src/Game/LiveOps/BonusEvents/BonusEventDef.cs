namespace Emberway;

public partial class BonusEventDef
{
    public BonusEventType type;
    public string startTime = "";
    public string endTime = "";
}
