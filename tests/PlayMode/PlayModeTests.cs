using static Emberway.Tests.PlayMode.TestHelper;

namespace Emberway.Tests.PlayMode;

/// <summary>Everything that makes the hero stronger does so by the amount that it displays.</summary>
public sealed class PlayModeTests(OrvTests.RunningGame running) : OrvTests(running)
{
    [Theory]
    [MemberData(nameof(GearTestCases.GetGear), MemberType = typeof(GearTestCases), DisableDiscoveryEnumeration = true)]
    public void Test_Gear_Attributes(string gearName, int id)
    {
        var def = DefManager.GetGearDef(id)!;
        (Attrib Attribute, float Value)[] promised =
        [
            (Attrib.Damage, def.atk),
            (Attrib.MagicDamage, def.matk),
            (Attrib.Defense, def.def),
            (Attrib.MagicDefense, def.mdef),
            .. def.attribs.Select(entry => (entry.attribute, (float)entry.value)),
        ];
        var gifts = promised.Where(gift => gift.Value != 0 && gift.Attribute != Attrib.None).GroupBy(gift => gift.Attribute, gift => gift.Value).ToList();
        Assert.True(gifts.Count > 0, $"{gearName} adds nothing");
        CreateAndEquipGear(id);
        var worn = PlayerManager.GetGearById(id)!;
        var with = gifts.Select(gift => ValueOf(gift.Key)).ToList();
        worn.Unequip(Class);
        foreach (var (gift, value) in gifts.Zip(with))
        {
            // Some attributes increase others, so the result may be higher.
            var (wanted, got) = (gift.Sum(), value - ValueOf(gift.Key));
            helper.SoftAssert(got / wanted > 0.999f, $"{gearName} promises {gift.Key} {wanted:+0.##;-0.##} and gives {got:+0.##;-0.##;0}");
        }
    }

    [Theory]
    [MemberData(nameof(AbilityTestCases.GetAbilities), MemberType = typeof(AbilityTestCases), DisableDiscoveryEnumeration = true)]
    public void Test_Ability_Scaling(string abilityName, int id)
    {
        var ability = Learn(id);
        Assert.True(ability.def!.maxUpgradeLevel > 0, $"{abilityName} has no levels");
        for (ability.level = 1; ability.level <= ability.def.maxUpgradeLevel; ability.level++)
        {
            foreach (var (index, value) in ability.def.values.Index())
                Assert.Equal(value.baseVal + value.growthVal * (ability.level - 1), ability.GetValue(index, 0, 0), 0.001f);
        }
    }

    [Theory]
    [MemberData(nameof(AbilityTestCases.GetAbilityEnchants), MemberType = typeof(AbilityTestCases), DisableDiscoveryEnumeration = true)]
    public void Test_Ability_Enchants(string abilityName, int abilityId, string enchantName, int enchantId)
    {
        var ability = Learn(abilityId);
        Assert.True(ability.AddEnchantment(enchantId), $"{abilityName} doesn't take {enchantName}");
        var def = AI_DefManager.abilityEnchantmentData.GetDefOfId(enchantId)!;
        var owned = ability.GetEnchantmentInst(enchantId)!;
        for (var level = 1; level <= def.maxLevel; level++)
        {
            Assert.Equal(level, owned.level);
            foreach (var (index, value) in def.values.Index())
                Assert.Equal(value.baseVal + value.growthVal * (level - 1), def.GetValue(owned, index, 0), 0.001f);
            Assert.Equal(level < def.maxLevel, ability.UpgradeEnchantment(enchantId, 1));
        }
    }

    [Theory]
    [MemberData(nameof(RelicTestCases.GetRelics), MemberType = typeof(RelicTestCases), DisableDiscoveryEnumeration = true)]
    public void Test_Relic_Attributes(string relicName, int id)
    {
        var relic = DefManager.GetRelicDef(id)!;
        Assert.True(relic.value != 0, $"{relicName} adds nothing");
        var before = ValueOf(relic.attrib);
        for (var level = 1; level <= relic.maxLevel; level++)
        {
            Class.AddRelicInst(new RelicInst { defId = id, level = 1 }, false);
            Assert.Equal(before + relic.value * level, ValueOf(relic.attrib), 0.01f);
        }
    }
}
