namespace Emberway;

public class StartingPlayerData
{
    public int gold;
    public int gems;
    public CharacterClass classDefId;
    public int weaponId;
    public int armorId;
}
