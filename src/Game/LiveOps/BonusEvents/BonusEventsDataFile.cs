namespace Emberway;

public partial class BonusEventsDataFile : BaseDataFile
{
    public List<BonusEventDef> defs = [];
}
