namespace Emberway;

public class MonsterDamageModifiers
{
    public DamageElement damageType;
    public float amount;
}
