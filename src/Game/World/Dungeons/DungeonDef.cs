namespace Emberway;

public partial class DungeonDef
{
    public DungeonId dungeonId;
    public int requiredPlayerLevel;
    public int minuteCooldown = 30;
    public int gemCost = 25;
    public string propPieceSpriteName = "";
    public bool disabled;
}
