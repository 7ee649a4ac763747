namespace Emberway;

/// <summary>The super form of a class: it charges while the hero runs and fights, and lasts as long as its charge.</summary>
public abstract partial class BattleSuperAbility
{
    protected readonly Player _player;
    protected readonly SuperAbilityData _superAbilityData;
    readonly SuperEffects _introEffects;
    readonly SuperEffects _loopingEffects;
    readonly SuperEffects outroEffects;

    CmpHudButton? _button;
    SuperAbilityState _currentState;

    protected BattleSuperAbility(Player player, SuperAbilityData data)
    {
        (_player, _superAbilityData) = (player, data);
        (_introEffects, _loopingEffects, outroEffects) = (new(player), new(player), new(player));
        _calculatedMaxCharge = Defs.maxCharge;
        TakeClips(data.animations);
    }

    /// <summary>None for a class without a form.</summary>
    public static BattleSuperAbility? Create(CharacterClass ofClass, Player player) => ofClass switch
    {
        CharacterClass.Adventurer => new AdventurerSuperAbility(player),
        CharacterClass.Warrior => new WarriorSuperAbility(player),
        CharacterClass.Mage => new MageSuperAbility(player),
        CharacterClass.Rogue => new RogueSuperAbility(player),
        _ => null,
    };

    protected static SuperAbilityDefs Defs => Game.Def.superAbilityDefs;

    /// <summary>How much a value that grows with the hero has grown.</summary>
    protected float Grown(float atFirst, float growth) => atFirst + growth * (_player.GetLevel() - 1);

    void TakeClips(SuperAnimationRefs refs)
    {
        var animator = _player.Super_OrvAnimator;
        animator.ClearClips();
        animator.AddClipsIfNotNull(SuperAnimationRefs.ALL_ANIMS, refs.GetAnimationClips());
        if (refs is not { run: { } run, idle: not null })
            return;
        run.alternateAnimationCheck = () => _player.finalVelocity <= 0;
        run.alternateAnimation = () => SuperAnimationRefs.ANIM_IDLE;
    }

    public SuperAbilityState CurrentState => _currentState;

    public bool IsNotActive() => _currentState == SuperAbilityState.NotActive;

    public bool IsInIntroState() => _currentState == SuperAbilityState.Intro;

    public bool IsActive() => _currentState == SuperAbilityState.Active;

    public bool IsAttacking() => _player.Super_OrvAnimator.CurrentAnimationKey is SuperAnimationRefs.ANIM_ATTACK or SuperAnimationRefs.ANIM_ATTACK_2;

    public void SetHudButton(CmpHudButton? button) => _button = button;

    public string GetIconName() => GetIconName(_player.GetCharacterClass());

    public static string GetIconName(CharacterClass ofClass) => $"super_icon_{ofClass.ToString().ToLowerInvariant()}";

    public static string GetNameToken(CharacterClass ofClass) => $"ui_super_name_{(int)ofClass}";

    public virtual void Tick(float dt)
    {
        if (IsNotActive())
            ChargeUp(dt);
        else if (IsActive())
            UseSuperCharge(_player.GetAttributeValue(Attrib.SuperDepleateRate) * dt);
        TickShow(dt);
    }

    public virtual bool CanTakeDamage() => true;

    /// <summary>A tap of the player while the form lasts.</summary>
    public virtual void HandleTouch(Vector3 worldPosition)
    {
        _player.PlaySuperAnimation(SuperAnimationRefs.ANIM_ATTACK, 1);
        UseSuperCharge(_superAbilityData.chargePerUse);
    }
}
