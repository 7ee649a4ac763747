namespace Emberway.Tests.Classes;

public sealed class ClassRecordTests : HeroTest
{
    static void Grow(params SkillTreeNodeDef[] nodes)
    {
        var tree = new SkillTreeDef { nodes = [.. nodes] };
        tree.Initialize();
        DefManager._skillTreeDefs = new() { [CharacterClass.Adventurer] = tree };
        foreach (var node in tree.GetAllNodes())
            DefManager._skillDefs[node.skillDefId] = new SkillDef { id = node.skillDefId, costPerLevel = 3 };
    }

    [Fact]
    public void Skills_unlock_by_level_and_parent_skill()
    {
        Grow(
            new SkillTreeNodeDef
            {
                skillDefId = 1,
                requiredLevel = 1,
                totalSkillPoints = 10,
                childSkills =
                [
                    new SkillTreeNodeDef
                    {
                        skillDefId = 2,
                        parentSkillRequiredLevel = 2,
                        requiredLevel = 1,
                    },
                    new SkillTreeNodeDef
                    {
                        skillDefId = 3,
                        parentSkillRequiredLevel = 2,
                        requiredLevel = 10,
                    },
                ],
            },
            new SkillTreeNodeDef { skillDefId = 4, requiredLevel = 5 },
            new SkillTreeNodeDef { skillDefId = 5, requiredLevel = 6 }
        );
        inst.TryAddingNewSkills();
        Assert.Equal([(1, false), (4, true)], inst.GetAllSkillInstances().Select(skill => (skill.skillDefId, skill.isNew)));

        inst.GetSkillInstance(1)!.level = 2;
        inst.TryAddingNewSkills();
        Assert.True(inst.GetSkillInstance(2)!.isNew);
        Assert.Null(inst.GetSkillInstance(3));
        Assert.Equal(6, inst.GetAllSkillPoints());
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(4, false)]
    public void A_skill_above_the_maximum_of_its_tree_is_invalid(int level, bool valid)
    {
        Grow(new SkillTreeNodeDef { skillDefId = 1, totalSkillPoints = 10 });
        Assert.Equal(
            valid,
            new SkillInst { skillDefId = 1, level = level }
                .Initialize()
                .validAgainstDef
        );
    }

    [Fact]
    public void Surplus_relic_levels_are_paid_out_in_gold()
    {
        AI_DefManager.relicsData.relics =
        [
            new Relic
            {
                id = 4,
                maxLevel = 3,
                tier = 1,
            },
        ];
        var before = PlayerManager.Gold;
        foreach (var _ in (int[])[1, 2, 3])
            inst.AddRelicInst(new RelicInst { defId = 4, level = 2 }, true);
        inst.AddRelicInst(new RelicInst { defId = 99, level = 2 }, true);

        Assert.Equal(3, Assert.Single(inst.GetAllRelicInstances()).level);
        Assert.True(PopupNewThing.WaitsFor(UISubType.ScreenGame));
        Assert.Equal(before + 2000, PlayerManager.Gold);
    }

    [Fact]
    public void An_ability_is_learnt_once_and_not_below_its_level()
    {
        DefManager._abilityDefs = new()
        {
            [1] = new Ability_Def
            {
                id = 1,
                playerReqLevel = 5,
                maxUpgradeLevel = 3,
                enchantments = [new Ability_Def.Enchantment { id = 6 }],
                values = [new Ability_Def.Value { baseVal = 2, growthVal = 0.5f }],
            },
            [2] = new Ability_Def { id = 2, playerReqLevel = 6 },
        };
        AI_DefManager.abilityEnchantmentData.defs = [new AbilityEnchantment { id = 6, maxLevel = 2 }];
        Assert.True(inst.TryAddingAbilities([1, 2], true));
        Assert.False(inst.TryAddingAbilities([1, 2], true));
        var ability = Assert.Single(inst.GetAllAbilityInstances());
        inst.AddAbilityInst(new AbilityInst { abilityDefId = 1, level = 3 }, false);
        Assert.Equal((1, 2f, 4f), (inst.GetAbilityInstance(1)!.level, ability.GetValue(0, 0, 0), ability.GetValue(0, 0, 4)));

        Assert.False(ability.AddEnchantment(7));
        Assert.True(ability.AddEnchantment(6));
        Assert.False(ability.AddEnchantment(6));
        Assert.True(ability.UpgradeEnchantment(6, 1));
        Assert.False(ability.UpgradeEnchantment(6, 1));
        Assert.Equal(2, ability.GetEnchantmentInst(6)!.level);
    }

    [Fact]
    public void An_ability_without_a_definition_cannot_be_upgraded()
    {
        var lost = new AbilityInst { abilityDefId = 77, level = 1 }.Initialize(inst);
        Assert.Equal((true, int.MaxValue, 0f), (lost.MaxLevel, lost.UpgradeCost, lost.GetValue(0, 0, 0)));
        Assert.False(lost.AddEnchantment(1));
    }

    [Fact]
    public void A_class_names_its_required_level_until_it_is_reached()
    {
        var rogue = new CharacterClassDef
        {
            id = CharacterClass.Rogue,
            requiredClasses = [new CharacterClassRequirementDef { classDefId = CharacterClass.Adventurer, level = 5 }],
        };
        foreach (var (level, isMissing) in new[] { (4, true), (5, false), (7, false) })
        {
            inst.level = level;
            Assert.False(rogue.CanEquip(out var text));
            Assert.Equal(isMissing, text != "");
        }
        Assert.True(new CharacterClassDef { id = CharacterClass.Adventurer }.CanEquip(out _));
    }
}
