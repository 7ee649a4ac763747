/*
 * Holds the hero's four ability slots, the ability in use and the abilities cast from outside the
 * slots. UpdateAbilities ticks both groups each step and drops an unequipped cast once it is no
 * longer active. Frames of the hero's clips reach the current ability through EnableAbility and
 * DisableAbility. The cooldown methods mostly work on the slots; only ResetBattleAbilities and
 * ResetBattleAbilitiesCooldowns also cover the unequipped casts.
 */
namespace Emberway;

/// <summary>The abilities that the hero has equipped.</summary>
public sealed partial class Player
{
    /// <summary>
    /// The index is the slot number, 0 to 3, and null marks an empty slot.
    /// </summary>
    public readonly BattleAbility?[] _abilities = new BattleAbility?[4];

    /// <summary>The ability that is being used.</summary>
    public BattleAbility? _currentAbility;

    /// <summary>Abilities that were cast without being equipped.</summary>
    public readonly List<BattleAbility> castedNonEquippedAbilities = [];

    IEnumerable<BattleAbility> EquippedAbilities => _abilities.OfType<BattleAbility>();

    /// <summary>
    /// An index outside the slots gives null here, whereas SetBattleAbility throws on one.
    /// </summary>
    public BattleAbility? GetBattleAbility(int index) => index >= 0 && index < _abilities.Length ? _abilities[index] : null;

    public void SetBattleAbility(int slotIndex, BattleAbility? ability)
    {
        // Nothing ticks the old ability any more, so one in use would never end.
        if (_abilities[slotIndex] is { } before)
        {
            before.Reset();
            if (_currentAbility == before)
                _currentAbility = null;
        }
        _abilities[slotIndex] = ability;
        ability?.SetPlayer(this);
    }

    /// <summary>
    /// The owner is set before the ability joins the list, since the next UpdateAbilities may
    /// already tick it.
    /// </summary>
    public void AddCastedNonEquippedAbility(BattleAbility ability)
    {
        ability.SetPlayer(this);
        castedNonEquippedAbilities.Add(ability);
    }

    /// <summary>Called at the frame of the clip at which the current ability takes effect.</summary>
    public void EnableAbility()
    {
        // A clip can reach its marked frame when no ability is in use; then there is no effect and
        // no noise.
        if (_currentAbility is null)
            return;
        _currentAbility.EnableAbility();
        MadeNoise();
    }

    public void DisableAbility() => _currentAbility?.DisableAbility();

    /// <summary>
    /// An active ability that lets others be used beside it doesn't count, and neither does having
    /// none.
    /// </summary>
    public bool IsUsingAbility() => _currentAbility is { isActive: true, preventsOtherAbilityUse: true };

    public bool IsAbilityInCastMode() => Array.Exists(_abilities, ability => ability?.IsInCastMode() == true);

    public bool HasAbilityOnCooldown() => Array.Exists(_abilities, ability => ability?.IsOnCooldown() == true);

    /// <summary>Ticks the abilities, and regenerates ability points.</summary>
    void UpdateAbilities(float dt)
    {
        // The attribute is a rate per second: 2 points at a step of 0.5 s adds 1. The flags keep
        // this constant trickle from showing numbers or effects.
        ModifyAP(GetAttributeValue(Attrib.AbilityPointRegen) * dt, playGainEffect: false, showNegativeDmgNumber: false, showNumber: false);
        foreach (var ability in _abilities)
            ability?.Update(dt);
        // Runs backwards, so that RemoveAt shifts only entries that were already visited.
        for (var i = castedNonEquippedAbilities.Count - 1; i >= 0; i--)
        {
            if (castedNonEquippedAbilities[i].isActive)
                castedNonEquippedAbilities[i].Update(dt);
            else
                castedNonEquippedAbilities.RemoveAt(i);
        }
    }

    /// <summary>Ends all abilities and removes their effects.</summary>
    public void ResetBattleAbilities()
    {
        // The unequipped casts are reset but stay in the list; UpdateAbilities removes them when
        // it finds them inactive.
        foreach (var ability in EquippedAbilities.Concat(castedNonEquippedAbilities))
            ability.Reset();
        _currentAbility = null;
        ResetCasts();
    }

    public void ResetBattleAbilitiesCooldowns()
    {
        foreach (var ability in EquippedAbilities.Concat(castedNonEquippedAbilities).Where(ability => ability.IsOnCooldown()))
            ability.FinishCooldown();
    }

    /// <summary>Returns true when an ability was on cooldown.</summary>
    public bool ResetRandomBattleAbilityCooldowns()
    {
        // Only equipped abilities on cooldown are drawn from, so a ready one never wastes the
        // reset.
        if (EquippedAbilities.Where(ability => ability.IsOnCooldown()).ToList().RandElement() is not { } resting)
            return false;
        resting.FinishCooldown();
        return true;
    }

    /// <summary>
    /// Null excludes nothing, because EquippedAbilities holds no nulls.
    /// </summary>
    public void ReduceAbilityCooldowns(float seconds) => ReduceOtherAbilitiesCooldown(null, seconds);

    public void ReduceOtherAbilitiesCooldown(BattleAbility? castedAbility, float seconds)
    {
        foreach (var ability in EquippedAbilities.Where(ability => ability != castedAbility && ability.IsOnCooldown()))
        {
            ability.ReduceCooldown(seconds);
            ability.button?.PlayCooldownReduceEffect();
        }
    }

    /// <summary>
    /// Takes the id of an ability definition, not a slot number. An ability without a definition is
    /// never skipped.
    /// </summary>
    public void ZeroAllAbilityCooldowns(int skipThisAbility)
    {
        foreach (var ability in EquippedAbilities.Where(ability => ability.AbilityDef?.id != skipThisAbility))
            ability.ZeroOutCooldown();
    }
}
