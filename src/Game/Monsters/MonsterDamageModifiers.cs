namespace Emberway;

public partial class MonsterDamageModifiers
{
    public DamageElement damageType;
    public float amount;
}
