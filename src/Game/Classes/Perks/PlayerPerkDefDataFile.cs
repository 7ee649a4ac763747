namespace Emberway;

public class PlayerPerkDefDataFile : BaseDataFile
{
    public PlayerPerkDef[] perkDefs = [];
    public float perkProgAnimCD = 10;
}
