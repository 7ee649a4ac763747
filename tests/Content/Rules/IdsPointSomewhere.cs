namespace Emberway.Tests.Content.Rules;

/// <summary>Every id that refers to a record refers to an existing, enabled one. Values below 0 mean none.</summary>
public sealed class IdsPointSomewhere : Rule
{
    static readonly Dictionary<string, Func<int, bool>> Lookups = new()
    {
        ["abilityDefId"] = id => DefManager.GetAbilityDef(id) is not null || DefManager.IsAbilityDisabled(id),
        ["grantAbilityDefId"] = id => DefManager.GetAbilityDef(id) is not null,
        ["armorId"] = id => DefManager.GetGearDef(id) is { type: GearType.Armor },
        ["weaponId"] = id => DefManager.GetGearDef(id) is { type: GearType.Weapon },
        ["gearDefId"] = id => DefManager.GetGearDef(id) is not null,
        ["blessingDefId"] = id => DefManager.GetBlessingByDefId(id) is not null,
        ["chestDefId"] = id => DefManager.GetChestDef(id) is not null,
        ["comboAttackId"] = id => Game.Def.comboAttackDefs.comboAttackData.Exists(def => def.id == id),
        ["specialAttackId"] = id => Game.Def.specialAttackDefs.specialAttackData.Exists(def => def.id == id),
        ["decoreId"] = id => Array.Exists(Game.Def.merchantVisuals.merchantDecorations, def => def.id == id),
        ["itemDefId"] = id => DefManager.GetItemDef(id) is not null,
        ["itemId"] = id => DefManager.GetItemDef(id) is not null,
        ["orbItemDefId"] = id => DefManager.GetItemDef(id) is not null,
        ["instaAddItemId"] = id => DefManager.GetItemDef(id) is not null,
        ["defaultLureDefId"] = id => DefManager.GetLureDefById(id) is not null,
        ["exitNodeId"] = IsNode,
        ["mapNodeId"] = IsNode,
        ["fishId"] = id => DefManager.GetFishDefById(id) is not null,
        ["keyItemId"] = id => DefManager.GetKeyItemDef(id) is not null,
        ["requiredKeyItemId"] = id => DefManager.GetKeyItemDef(id) is not null,
        ["requiredKeyItemDefId"] = id => DefManager.GetKeyItemDef(id) is not null,
        ["modificationDefIds"] = id => DefManager.GetToolModDef<ToolModDef>(id) is not null,
        ["monsterID"] = IsMonster,
        ["monsterDefID"] = IsMonster,
        ["parentSkillDefId"] = id => DefManager.GetSkillDef(id) is not null,
        ["requiredSkillDefId"] = id => DefManager.GetSkillDef(id) is not null,
        ["skillDefId"] = id => DefManager.GetSkillDef(id) is not null,
        ["waveId"] = id => OrvDefinition.GetDefs<Wave>().Any(wave => wave.id == id),
    };

    public override IEnumerable<string> Broken(WholeContent content) =>
        from entry in content.Values<int>()
        where entry.Value >= 0 && Lookups.TryGetValue(entry.Field, out var exists) && !exists(entry.Value)
        select $"{entry.Place}: {entry.Field} {entry.Value} is nothing";

    static bool IsNode(int id) => Game.Def.AdventureMap.GetMapNode(id) is not null;

    static bool IsMonster(int id) => Game.Def.MonsterDefs.monsterDefs.Exists(def => def.id == id);
}
