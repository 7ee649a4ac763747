/*
 * Sets up the hero's object and gives it a class. OnCreate binds the components and prepares body,
 * weapon collider, gear and special attack; OnEnable and OnDisable then clear what an earlier use
 * left behind. Init takes the class instance for a run, from which the visuals, the weapon, the
 * attributes and the worn armour and helmet follow.
 */
namespace Emberway;

/// <summary>The hero in the world. There is one object for the whole process; each run resets it.</summary>
public sealed partial class Player : Actor, IHeroFigure
{
    internal const string Clips = "character";

    public PlayerState state;
    CharacterClass _characterClass;

    protected override void OnCreate()
    {
        // Binding comes first, since the steps below use the bound renderers, animators and gear.
        InstaFinderUtils.BindAll(this, Object);
        InitializeStatusEffects();
        OnStatusEffectsChanged += _ => RefreshDerivedValues();
        PrepareBody();
        PrepareWeaponCollider();
        PrepareGear();
        PrepareSpecialAttack();
        OnFinishLaneSwap += SwappedLaneComplete;
    }

    void PrepareBody()
    {
        Body_PaletteRenderer.paletteSprite = Game.Def.paletteRefs.GetPlayerPalette();
        Body_PaletteRenderer.Init();
        Body_OrvAnimator.onEnterFrame += OnAnimationEnterFrame;
        Body_OrvAnimator.onExitFrame += OnAnimationExitFrame;
        // The old clips go before the hero's are appended, and the run clip can be looked up only
        // after that.
        Body_OrvAnimator.ClearClips();
        OrvAnimator.AppendPlayerAnimations(Body_OrvAnimator, Clips);
        Body_OrvAnimator.spriteSheet = SpriteSheetCache.GetCharacterSpriteSheet();
        StandInsteadOfRunning(Body_OrvAnimator.GetClip(ANIM_RUN));
        // The weapon has a run clip of its own, which gets the same treatment as the body's.
        StandInsteadOfRunning(AnimationCache.GetClip($"{GearWeapon.Clips}/{ANIM_RUN}"));
        Body_OrvAnimator.onFinishedPlayingClip += OnFinishedAnimation;
        Super_OrvAnimator.onFinishedPlayingClip += OnSuperAnimationFinished;
    }

    void PrepareGear()
    {
        Armor_GearArmor.Init();
        Helmet_GearHelmet.Init();
        Weapon_GearWeapon.Init();
        // Fills _allGear, which OnEnable already needs when it resets the tints.
        SetGearArray(Armor_GearArmor, Helmet_GearHelmet, Weapon_GearWeapon, out _allGear);
        Body_OrvAnimator.AddAnimatorsToSyncWith([Helmet_OrvAnimator, Armor_OrvAnimator]);
    }

    protected override void OnEnable()
    {
        UnhighlightTarget();
        ApplyColorOffset(Vector4.Zero);
        this.StopPaletteAnim();
        SpawnInPerkBuddies();
    }

    /// <summary>The hero's routines end with the object, so their states are reset here.</summary>
    protected override void OnDisable()
    {
        ResetStop();
        FinishRefill();
        KillPerkBuddies();
    }

    /// <summary>
    /// The class comes first and the attributes after it; SetClassInst alone doesn't call
    /// RefreshAttributes.
    /// </summary>
    public void Init(CharacterClassInst classInst)
    {
        SetClassInst(classInst);
        RefreshAttributes();
    }

    public void SetClassInst(CharacterClassInst classInst)
    {
        // Stored before the refreshes below, so that they find the new class and its gear.
        _classInst = classInst;
        _characterClass = classInst.classDefId;
        _firstAidTimer = 0;
        if (superAbility is not null)
            superAbility.CurrentCharge = 0;
        RefreshVisual();
        TakeUpWeapon();
    }

    public CharacterClass GetCharacterClass() => _characterClass;

    /// <summary>
    /// Null while the hero has no class yet.
    /// </summary>
    public GearInstance? ArmorInst => _classInst?.GetArmor();

    public GearInstance? HelmetInst => _classInst?.GetHelmet();

    /// <summary>Values for conditions in the road's content.</summary>
    public int GetConditionalValue(Condition condition) => ConditionValues.Get(this, condition);
}
