namespace Emberway;

/// <summary>The abilities that he has brought along.</summary>
public sealed partial class Player
{
    public readonly BattleAbility?[] _abilities = new BattleAbility?[4];

    /// <summary>The one that he is using.</summary>
    public BattleAbility? _currentAbility;

    /// <summary>Cast without being equipped.</summary>
    public readonly List<BattleAbility> castedNonEquippedAbilities = [];

    public BattleAbility? GetBattleAbility(int index) => index >= 0 && index < _abilities.Length ? _abilities[index] : null;

    public void SetBattleAbility(int slotIndex, BattleAbility? ability)
    {
        _abilities[slotIndex]?.Cleanup();
        _abilities[slotIndex] = ability;
        if (ability is not null)
            ability.player = this;
    }

    /// <summary>The weapon's clip has come to the moment of the running ability.</summary>
    public void EnableAbility()
    {
        if (_currentAbility is null)
            return;
        _currentAbility.EnableAbility();
        MadeNoise();
    }

    public void DisableAbility() => _currentAbility?.DisableAbility();

    public bool IsUsingAbility() => _currentAbility is { isActive: true, preventsOtherAbilityUse: true };

    /// <summary>His points come back by themselves.</summary>
    void UpdateAbilities(float dt)
    {
        ModifyAP(GetAttributeValue(Attrib.AbilityPointRegen) * dt, false, false, false);
        foreach (var ability in _abilities)
        {
            if (ability is { isActive: true })
                ability.Tick(dt);
            else if (ability is not null)
                ability.currentCooldownTime = MathF.Max(ability.currentCooldownTime - dt, 0);
        }
    }

    public void ReduceAbilityCooldowns(float seconds)
    {
        foreach (var ability in _abilities)
        {
            if (ability is not null)
                ability.currentCooldownTime = MathF.Max(ability.currentCooldownTime - seconds, 0);
        }
    }

    public void AddCastedNonEquippedAbility(BattleAbility ability)
    {
        ability.player = this;
        castedNonEquippedAbilities.Add(ability);
    }
}
