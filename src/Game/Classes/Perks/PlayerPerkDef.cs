namespace Emberway;

public partial class PlayerPerkDef
{
    public int id;
    public PlayerStat stat;
    public long amount;
    public Attrib effectAttribute;
    public float effectAmount;
    public bool disable;
    public int sortOrder;
}
