using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The lookups that play uses, made from the saved arrays and written back into them.</summary>
public sealed partial class CharacterClassInst
{
    [JsonIgnore] public Dictionary<int, SkillInst> _skillInstances = [];
    [JsonIgnore] public Dictionary<int, AbilityInst> abilityInstances = [];
    [JsonIgnore] public Dictionary<int, RelicInst> relicInstances = [];

    /// <summary>Abilities that the content has switched off for now. They wait in the save.</summary>
    List<AbilityInst> disabledAbilities = [];

    public void Initialize()
    {
        level = Math.Max(1, level);
        InitializeAbilities();
        InitializeEquipSlots();
        InitializeSkills();
    }

    public void WriteBack()
    {
        equipSlots = [.. slots.Values.SelectMany(ofType => ofType)];
        skills = [.. _skillInstances.Values];
        abilities = [.. abilityInstances.Values, .. disabledAbilities];
        relics = [.. relicInstances.Values];
    }

    public void InitializeAbilities()
    {
        abilityInstances = [];
        disabledAbilities = [.. abilities.Where(ability => DefManager.IsAbilityDisabled(ability.abilityDefId))];
        foreach (var ability in abilities.Except(disabledAbilities))
        {
            if (abilityInstances.TryAdd(ability.abilityDefId, ability))
                ability.Initialize(this);
        }
        relicInstances = [];
        foreach (var relic in relics)
            relicInstances.TryAdd(relic.defId, relic);
    }

    public void InitializeSkills()
    {
        _skillInstances = [];
        foreach (var skill in skills)
            _skillInstances.TryAdd(skill.skillDefId, skill);
    }

    public SkillInst? GetSkillInstance(int skillDefId) => _skillInstances.GetValueOrDefault(skillDefId);

    public AbilityInst? GetAbilityInstance(int defId) => abilityInstances.GetValueOrDefault(defId);

    public RelicInst? GetRelicInstance(int defId) => relicInstances.GetValueOrDefault(defId);

    public bool HasNewSkills() => _skillInstances.Values.Any(skill => skill.isNew);
}
