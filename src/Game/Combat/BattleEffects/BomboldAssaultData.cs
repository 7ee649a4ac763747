namespace Emberway;

public class BomboldAssaultData
{
    public DamageData damageData = new();
    public float radiusIncrease;
}
