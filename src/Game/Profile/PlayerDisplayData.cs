namespace Emberway;

/// <summary>How the hero looks in menus and on leaderboards.</summary>
public sealed class PlayerDisplayData
{
    public string name = "";
    public string gender = "";
    public int skinColorId;
    public int hairColorId;
    public int hairStyleId = 200;
    public int favouriteColorId;
    public int classDefId;
    public int level = 1;
    public int weaponDefId = -1;
    public int armorDefId = -1;
    public int helmetDefId = -1;

    public PlayerDisplayData Copy() => (PlayerDisplayData)MemberwiseClone();
}
