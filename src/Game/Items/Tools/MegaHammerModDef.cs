namespace Emberway;

public partial class MegaHammerModDef : ToolModDef
{
    public float damageBase;
    public float damageGrowth;
    public float radiusGrowth;
    public int debrisCountBase;
    public float debrisCountGrowth;
    public float stunChanceBase;
    public float stunChanceGrowth;
    public float defDownChanceBase;
    public float defDownChanceGrowth;
    public float earthRuptureChanceBase;
    public float earthRuptureChanceGrowth;
    public GenEffectType genEffectBG = GenEffectType.MegaHammerBG;
    public GenEffectType genEffectFG = GenEffectType.MegaHammerFG;
    public DamageData damageData = new();
}
