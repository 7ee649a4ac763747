using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The abilities that the class has learnt.</summary>
public sealed partial class CharacterClassInst
{
    /// <summary>The abilities as menus show them, learnt or not.</summary>
    [JsonIgnore]
    public Dictionary<int, AbilityInventoryItem> _abilityInventoryItems = [];

    /// <summary>Abilities that are currently disabled by the content. They stay in the save.</summary>
    List<AbilityInst> disabledAbilities = [];

    public void InitializeAbilities()
    {
        abilityInstances = [];
        disabledAbilities = [.. abilities.Where(ability => DefManager.IsAbilityDisabled(ability.abilityDefId))];
        foreach (var ability in abilities.Except(disabledAbilities))
            AddAbilityInst(ability, false);
        relicInstances = [];
        foreach (var relic in relics)
            relicInstances.TryAdd(relic.defId, relic);
        _abilityInventoryItems = DefManager.GetAllAbilityDefs().ToDictionary(def => def.id, def => new AbilityInventoryItem(def));
    }

    /// <summary>An ability that the class already knows isn't changed.</summary>
    public void AddAbilityInst(AbilityInst ability, bool showNewThing)
    {
        if (!abilityInstances.TryAdd(ability.abilityDefId, ability))
            return;
        ability.Initialize(this);
        if (showNewThing && ability.def is not null)
            PopupNewThing.Announce(ability);
    }

    /// <summary>Adds an ability that is marked as new. One that the class already knows isn't changed.</summary>
    public AbilityInst Learn(int abilityDefId, bool showNewThing, int level = 1)
    {
        AddAbilityInst(
            new AbilityInst
            {
                classDefId = classDefId,
                abilityDefId = abilityDefId,
                level = level,
                isNew = true,
            },
            showNewThing
        );
        return abilityInstances[abilityDefId];
    }

    /// <summary>Learns the abilities that exist, are new to the class and match its level.</summary>
    public bool TryAddingAbilities(IReadOnlyCollection<int> ids, bool showEffect)
    {
        var learnt = DefManager
            .GetAllAbilityDefs()
            .FindAll(def => ids.Contains(def.id) && !abilityInstances.ContainsKey(def.id) && def.playerReqLevel <= level);
        foreach (var def in learnt)
            Learn(def.id, showEffect);
        if (learnt.Count > 0)
            PlayerManager.SavePlayerData(toCloud: false);
        return learnt.Count > 0;
    }

    public AbilityInst? GetAbilityInstance(int defId) => abilityInstances.GetValueOrDefault(defId);

    public List<AbilityInst> GetAllAbilityInstances() => [.. abilityInstances.Values];

    public bool HasNewAbilities() => abilityInstances.Values.Any(ability => ability.isNew);

    public bool HasNewEnchantmentUnlocks() => abilityInstances.Values.Any(ability => ability.HasNewUnlockedEnchantments());

    public AbilityInventoryItem? GetAbilityInventoryItem(int defId) => _abilityInventoryItems.GetValueOrDefault(defId);

    public List<AbilityInventoryItem> GetAllAbilityInventoryItems() => [.. _abilityInventoryItems.Values];

    public List<IInventoryItem> GetAllAbilityInventoryIItems() => [.. _abilityInventoryItems.Values];
}
