namespace Emberway;

public partial class BlessingDataFile : BaseDataFile
{
    public BlessingDef[] blessings = [];
}
