/*
 * Keeps the id lookups that play works on in step with the arrays that are saved: Initialize
 * prepares abilities, equip slots and skills, and WriteBack flattens the lookups into the arrays
 * again.
 */
using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The lookups that play uses, made from the saved arrays and written back into them.</summary>
public sealed partial class CharacterClassInst
{
    [JsonIgnore] public Dictionary<int, SkillInst> _skillInstances = [];
    [JsonIgnore] public Dictionary<int, AbilityInst> abilityInstances = [];
    [JsonIgnore] public Dictionary<int, RelicInst> relicInstances = [];

    public void Initialize()
    {
        // The level is brought into range before the other steps run, so a saved 0 becomes 1.
        level = Math.Clamp(level, 1, DefManager.MaxLevel);
        InitializeAbilities();
        InitializeEquipSlots();
        InitializeSkills();
    }

    public void WriteBack()
    {
        equipSlots = [.. slots.Values.SelectMany(ofType => ofType)];
        skills = [.. _skillInstances.Values];
        // Disabled abilities are held apart from the lookup, so they are appended here to stay in
        // the saved array.
        abilities = [.. abilityInstances.Values, .. disabledAbilities];
        relics = [.. relicInstances.Values];
    }
}
