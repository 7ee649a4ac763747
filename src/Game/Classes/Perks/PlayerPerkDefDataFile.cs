namespace Emberway;

public partial class PlayerPerkDefDataFile : BaseDataFile
{
    public PlayerPerkDef[] perkDefs = [];
    public float perkProgAnimCD = 10;
}
