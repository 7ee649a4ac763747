namespace Emberway.Tests.PlayMode;

// The cases are read from the registry, so that new content is tested automatically. The game must already be running.

public static class GearTestCases
{
    /// <summary>Hair has no effect on attributes, so it is left out.</summary>
    public static IEnumerable<object[]> GetGear() =>
        DefManager.GetAllGearDefs().Where(def => def.subtype != GearSubtype.Hair).Select(def => new object[] { def.Name, def.id });
}

public static class AbilityTestCases
{
    public static IEnumerable<object[]> GetAbilities() => DefManager.GetAllAbilityDefs().Select(def => new object[] { def.LocalizedName, def.id });

    public static IEnumerable<object[]> GetAbilityEnchants() =>
        from ability in DefManager.GetAllAbilityDefs()
        from offered in ability.enchantments
        let enchantment = AI_DefManager.abilityEnchantmentData.GetDefOfId(offered.id)
        where enchantment is not null
        select new object[] { ability.LocalizedName, ability.id, enchantment.LocalizedName, enchantment.id };
}

public static class RelicTestCases
{
    public static IEnumerable<object[]> GetRelics() => AI_DefManager.relicsData.relics.Select(relic => new object[] { relic.Name, relic.id });
}
