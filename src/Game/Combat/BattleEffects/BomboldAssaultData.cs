namespace Emberway;

public partial class BomboldAssaultData
{
    public DamageData damageData = new();
    public float radiusIncrease;
}
