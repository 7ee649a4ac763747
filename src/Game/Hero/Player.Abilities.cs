namespace Emberway;

/// <summary>The abilities that he has brought along.</summary>
public sealed partial class Player
{
    public readonly BattleAbility?[] _abilities = new BattleAbility?[4];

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
    public void EnableAbility() { }

    public void DisableAbility() { }

    public void AddCastedNonEquippedAbility(BattleAbility ability)
    {
        ability.player = this;
        castedNonEquippedAbilities.Add(ability);
    }
}
