namespace Emberway;

public class BlessingDataFile : BaseDataFile
{
    public BlessingDef[] blessings = [];
}
