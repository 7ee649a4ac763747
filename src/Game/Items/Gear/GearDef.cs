namespace Emberway;

public partial class GearDef : OrvDefinition
{
    public const int HAIR_ID = 268;
    public GearType type;
    public GearSubtype subtype;
    public int spriteId;
    public int requiredLevel;
    public int sortOrder;
    public int goldCost = 10;
    public int atk;
    public int matk;
    public int def;
    public int mdef;
    public int comboAttackId;
    public AttackChainId[] attackChainIds = [];
    public DamageElement attackElement;
    public GearAttrib[] attribs = [];
    public SoundFXType attackSound;
    public int specialAttackId = -1;
    public int paletteVariation;
}
