namespace Emberway.Tests.Classes;

/// <summary>The attributes that a class gives to the hero, source by source.</summary>
public sealed class ClassFeedTests : HeroTest
{
    readonly Attributes set = new();

    static GenericMilestone Reached(int requirement, Attrib attribute, float amount) =>
        new() { requirement = requirement, bonuses = [new AttribBonus { attribute = attribute, amount = amount }] };

    [Theory]
    [InlineData(4, 2)]
    [InlineData(10, 5)]
    [InlineData(30, 5)]
    public void Only_the_best_reached_milestone_gives_its_bonus(int level, float strength)
    {
        List<GenericMilestone> milestones =
        [
            Reached(0, Attrib.Strength, 2),
            Reached(5, Attrib.Strength, 5),
            Reached(10, Attrib.Strength, 3),
            Reached(10, Attrib.None, 7),
            Reached(40, Attrib.Strength, 9),
            Reached(20, Attrib.Strength, 8),
        ];
        CharacterClassInst.AddHighestBonuses(milestones, level, set);
        Assert.Equal(strength, set.GetAttributeValue(Attrib.Strength));
    }

    [Fact]
    public void Class_attributes_grow_with_the_level()
    {
        DefManager._classDefs[CharacterClass.Adventurer] = new CharacterClassDef
        {
            attributes =
            [
                new CharacterAttributeDef
                {
                    attribute = Attrib.Health,
                    baseValue = 10,
                    growthValue = 2,
                },
            ],
        };
        inst.ApplyClassAttributes(set, 5);
        Assert.Equal(18, set.GetAttributeValue(Attrib.Health));
    }

    [Fact]
    public void Skill_bonuses_start_at_skill_level_1()
    {
        DefManager._skillDefs[3] = new SkillDef
        {
            id = 3,
            bonusAttribs =
            [
                new BonusAttribute { attribute = Attrib.None, value = 9 },
                new BonusAttribute
                {
                    attribute = Attrib.Luck,
                    value = 4,
                    growth = 2,
                },
            ],
        };
        inst.ResetSkills([new SkillInst { skillDefId = 3 }]);
        inst.ApplySkillAttributeModifiers(set);
        Assert.Equal(0, set.GetAttributeValue(Attrib.Luck));
        inst.ResetSkills([new SkillInst { skillDefId = 3, level = 3 }]);
        inst.ApplySkillAttributeModifiers(set);
        Assert.Equal(8, set.GetAttributeValue(Attrib.Luck));
    }

    [Fact]
    public void Relics_and_enchantments_of_equipped_abilities_count()
    {
        AI_DefManager.relicsData.relics =
        [
            new Relic
            {
                id = 4,
                maxLevel = 9,
                attrib = Attrib.Agility,
                value = 1.5f,
            },
        ];
        inst.AddRelicInst(new RelicInst { defId = 4, level = 3 }, false);
        inst.ApplyRelicAttributeModifiers(set);
        Assert.Equal(4.5f, set.GetAttributeValue(Attrib.Agility));

        AI_DefManager.abilityEnchantmentData.defs =
        [
            new AbilityEnchantment
            {
                id = 1,
                values =
                [
                    new AbilityEnchantment.Value
                    {
                        attrib = Attrib.Enchant_Haste,
                        baseVal = 0.2f,
                        growthVal = 0.1f,
                    },
                    new AbilityEnchantment.Value { attrib = Attrib.Luck, growthVal = 5 },
                ],
            },
        ];
        foreach (var id in (int[])[7, 8])
        {
            DefManager._abilityDefs[id] = new Ability_Def { id = id };
            inst.AddAbilityInst(
                new AbilityInst
                {
                    abilityDefId = id,
                    level = 1,
                    enchantments = [new EnchantmentInst { id = 1, level = 3 }],
                },
                false
            );
        }
        inst.Equip(EquipSlotType.Ability, 2, 7);
        inst.ApplyAbilityEnchantmentAttributeModifiers(set);
        Assert.Equal((0.4f, 0f), (set.GetAttributeValue(Attrib.Enchant_Haste), set.GetAttributeValue(Attrib.Luck)));
    }

    [Fact]
    public void Only_active_perks_count()
    {
        DefManager._playerPerkDefs = new()
        {
            [1] = new PlayerPerkDef { effectAttribute = Attrib.Luck, effectAmount = 7 },
            [2] = new PlayerPerkDef { effectAttribute = Attrib.Agility, effectAmount = 7 },
        };
        PlayerManager.AddPlayerPerkInstance(new PlayerPerkInst { perkDefId = 1, active = true });
        PlayerManager.AddPlayerPerkInstance(new PlayerPerkInst { perkDefId = 2 });
        inst.ApplyPerkAttributeModifiers(set);
        Assert.Equal((7f, 0f), (set.GetAttributeValue(Attrib.Luck), set.GetAttributeValue(Attrib.Agility)));
    }
}
