/*
 * Fills the placeholders of a perk text with attribute values at a given level and compares the
 * result, including colours and rounding.
 */
namespace Emberway.Tests.Items;

public sealed class GearPerkTests : LootTest
{
    [Theory]
    [InlineData(4, "Hits for [4ce84c]10[-], heals [0099f2]2[-], {VALUE3}, level 4.")]
    [InlineData(1, "Hits for [4ce84c]5[-], heals [0099f2]2[-], {VALUE3}, level 1.")]
    public void A_gear_perk_description_contains_its_values_at_the_level(int level, string text)
    {
        LocalizationManager.GetAllText(LocalizedLanguage.English)["gear_perk_desc_900"] = "Hits for {VALUE}, heals {VALUE2}, {VALUE3}, level {LEVEL}.";
        var perk = new GearPerkDef
        {
            id = 900,
            attributes =
            [
                new()
                {
                    // Growth counts from level 1: level 4 gives 5 + 3 * 1.5 = 9.5, shown as 10.
                    // The second attribute has no growth and its 2.5 appears as 2, so halves go to
                    // the even number. With no third attribute, {VALUE3} stays in the text.
                    attribute = Attrib.Damage,
                    baseValue = 5,
                    growthValue = 1.5f,
                },
                new() { attribute = Attrib.AbilityPoints, baseValue = 2.5f },
            ],
        };

        Assert.Equal(text, perk.GetDescription(level));
    }
}
