namespace Emberway;

/// <summary>
/// An ability as the hero uses it in a run. Cost, cooldown and ending work the same for all; the effect of each ability is in its own class.
/// </summary>
public partial class BattleAbility
{
    /// <summary>The player's learnt ability with its level.</summary>
    public AbilityInst? _ability;

    public Player player = null!;

    /// <summary>None for an ability that isn't equipped.</summary>
    public CmpHudButton? button;

    /// <summary>Seconds of cooldown left; 0 means ready.</summary>
    public float currentCooldownTime;

    /// <summary>True from the start of a use until the ability is done.</summary>
    public bool isActive;

    /// <summary>While this ability is active, no other ability and no tool can be used.</summary>
    public bool preventsOtherAbilityUse;

    /// <summary>The hero may keep swinging the weapon while this ability is active.</summary>
    public bool canUseWeaponDuring;

    public bool canBlockDuring;

    bool _isInCastMode;

    public Ability_Def? AbilityDef => _ability?.def;

    public void SetAbilityInst(AbilityInst? ability) => _ability = ability;

    public void SetPlayer(Player hero) => player = hero;

    public void SetHudButton(CmpHudButton? shownOn) => button = shownOn;

    public string GetIconSpriteName() => AbilityDef?.IconSpriteName ?? "";

    /// <summary>True when the player has to choose a target first.</summary>
    public virtual bool IsTargetable() => false;

    public bool IsInCastMode() => _isInCastMode;

    public void EnterCastMode()
    {
        _isInCastMode = true;
        HighlightTargets();
    }

    public void ExitCastMode()
    {
        _isInCastMode = false;
        UnhighlightTargets();
    }

    public virtual void HighlightTargets() { }

    public virtual void UnhighlightTargets() { }

    public virtual void UseTargetted(Vector3 worldPosition) { }

    /// <summary>Called at the frame of the weapon's clip at which the ability takes effect.</summary>
    public virtual void EnableAbility() { }

    public virtual void DisableAbility() { }

    /// <summary>Called every step while the ability is active.</summary>
    public virtual void Tick(float deltaTime) { }

    /// <summary>Removes the effects that the ability still shows, and releases what it holds.</summary>
    public virtual void Cleanup() { }

    /// <summary>The attributes that the active ability gives to the hero. Called again whenever the hero's attributes are recalculated.</summary>
    public virtual void ApplyActiveAttributeModifiers(Attributes attributes) { }

    /// <summary>Covers the ability's button with a web.</summary>
    public void WebDisable() => button?.StartWebButton();

    /// <summary>Stops the ability when the hero is reset for a new run. The cooldown goes on.</summary>
    public void Reset()
    {
        CleanupCastingEffect();
        isActive = _isInCastMode = _wasDoubleCasted = false;
        UnhighlightTargets();
        Cleanup();
    }

    /// <summary>The class of each ability, by the id of its definition.</summary>
    static readonly Dictionary<int, Func<BattleAbility>> kinds = new()
    {
        [0] = () => new BattleAbility_0(),
        [1] = () => new BattleAbility_1(),
        [2] = () => new BattleAbility_2(),
        [3] = () => new BattleAbility_3(),
        [4] = () => new BattleAbility_4(),
        [5] = () => new BattleAbility_5(),
        [6] = () => new BattleAbility_6(),
        [7] = () => new BattleAbility_7(),
        [8] = () => new BattleAbility_8(),
        [9] = () => new BattleAbility_9(),
        [10] = () => new BattleAbility_10(),
        [11] = () => new BattleAbility_11(),
        [12] = () => new BattleAbility_12(),
        [13] = () => new BattleAbility_13(),
        [14] = () => new BattleAbility_14(),
        [15] = () => new BattleAbility_15(),
        [16] = () => new BattleAbility_16(),
        [17] = () => new BattleAbility_17(),
        [18] = () => new BattleAbility_18(),
        [19] = () => new BattleAbility_19(),
        [20] = () => new BattleAbility_20(),
        [21] = () => new BattleAbility_21(),
        [22] = () => new BattleAbility_22(),
        [23] = () => new BattleAbility_23(),
        [24] = () => new BattleAbility_24(),
        [25] = () => new BattleAbility_25(),
        [26] = () => new BattleAbility_26(),
        [27] = () => new BattleAbility_27(),
        [28] = () => new BattleAbility_28(),
        [29] = () => new BattleAbility_29(),
        [30] = () => new BattleAbility_30(),
        [31] = () => new BattleAbility_31(),
        [32] = () => new BattleAbility_32(),
        [33] = () => new BattleAbility_33(),
        [34] = () => new BattleAbility_34(),
        [35] = () => new BattleAbility_35(),
        [36] = () => new BattleAbility_36(),
        [37] = () => new BattleAbility_37(),
        [38] = () => new BattleAbility_38(),
        [39] = () => new BattleAbility_39(),
        [40] = () => new BattleAbility_40(),
    };

    public static IReadOnlyCollection<int> Ids => kinds.Keys;

    public static BattleAbility? Create(int abilityDefId) => kinds.GetValueOrDefault(abilityDefId)?.Invoke();
}
