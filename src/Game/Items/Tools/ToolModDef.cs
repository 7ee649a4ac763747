namespace Emberway;

public partial class ToolModDef
{
    public const int ARCANE_STORM_DEF_ID = 11;
    public int id;
    public bool isDefaultMod;
    public int cooldown;
    public int cost;
    public bool costsGems;
    public string battleToolIcon = "";
    public BattleToolType forToolType;
    public int unlockLevel;
}
