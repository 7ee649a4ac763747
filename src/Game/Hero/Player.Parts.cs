namespace Emberway;

/// <summary>The parts of the hero's template, bound by their names.</summary>
public sealed partial class Player
{
    public CircleCollider2D Player_CircleCollider2D = null!;
    public Transform Player_T = null!;
    public GearArmor Armor_GearArmor = null!;
    public GearHelmet Helmet_GearHelmet = null!;
    public GearWeapon Weapon_GearWeapon = null!;
    public PaletteRenderer Body_PaletteRenderer = null!;
    public PaletteRenderer Armor_PaletteRenderer = null!;
    public PaletteRenderer Helmet_PaletteRenderer = null!;
    public PaletteRenderer Weapon_PaletteRenderer = null!;
    public PaletteRenderer FootEffectBG_PaletteRenderer = null!;
    public PaletteRenderer FootEffectFG_PaletteRenderer = null!;
    public SpriteRenderer Body_SpriteRenderer = null!;
    public SpriteRenderer Shadow_SpriteRenderer = null!;
    public SpriteRenderer Armor_SpriteRenderer = null!;
    public SpriteRenderer Helmet_SpriteRenderer = null!;
    public SpriteRenderer Weapon_SpriteRenderer = null!;
    public SpriteRenderer Super_SpriteRenderer = null!;
    public SpriteRenderer FootEffectBG_SpriteRenderer = null!;
    public SpriteRenderer FootEffectFG_SpriteRenderer = null!;
    public OrvAnimator Body_OrvAnimator = null!;
    public OrvAnimator Armor_OrvAnimator = null!;
    public OrvAnimator Helmet_OrvAnimator = null!;
    public OrvAnimator Weapon_OrvAnimator = null!;
    public OrvAnimator Super_OrvAnimator = null!;
    public OrvAnimator FootEffectBG_OrvAnimator = null!;
    public OrvAnimator FootEffectFG_OrvAnimator = null!;
    public Transform Body_T = null!;
    public Transform Shadow_T = null!;
    public Transform Armor_T = null!;
    public Transform Helmet_T = null!;
    public Transform Weapon_T = null!;
    public Transform Super_T = null!;
    public Transform FootEffectBG_T = null!;
    public Transform FootEffectFG_T = null!;
}
