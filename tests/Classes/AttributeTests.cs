using Emberway.Engine;

namespace Emberway.Tests.Classes;

public sealed class AttributeTests : IDisposable
{
    readonly Attributes set = new();

    public AttributeTests()
    {
        DefManager._gearValues = new GlobalGearValues { nonStackingGearAttributes = [Attrib.Speed] };
        DefManager._gearValues.Initialize();
    }

    public void Dispose() => DefManager._gearValues = null!;

    static RawAttributeBonus Raw(float value, float multiplier, bool timed = false) => new(Attrib.Strength, value, multiplier, timed);

    static FinalAttributeBonus Final(float value, float multiplier, float minimum = FinalAttributeBonus.NoMinimum) =>
        new(Attrib.Strength, value, multiplier, minimum, false);

    public static TheoryData<float, RawAttributeBonus[], FinalAttributeBonus[], float> Sums =>
        new()
        {
            { 10, [Raw(5, 50), Raw(5, 50)], [], 40 },
            { 100, [], [Final(0, 10)], 110 },
            { 100, [], [Final(0, 1, 5)], 105 },
            { 100, [], [Final(20, 0), Final(0, 10)], 132 },
            { 100, [], [Final(0, -30)], 70 },
            { 10, [Raw(10, 100)], [Final(10, 10)], 55 },
        };

    [Theory]
    [MemberData(nameof(Sums))]
    public void Raw_bonuses_are_applied_before_final_bonuses(float start, RawAttributeBonus[] raw, FinalAttributeBonus[] final, float expected)
    {
        set.SetBaseValue(Attrib.Strength, start);
        Array.ForEach(raw, set.AddRawBonus);
        Array.ForEach(final, set.AddFinalBonus);
        Assert.Equal(expected, set.GetAttributeValue(Attrib.Strength), 4);
        Assert.Equal(start, set.GetAttributeBaseValue(Attrib.Strength));

        Array.ForEach(raw, set.RemoveRawBonus);
        Array.ForEach(final, set.RemoveFinalBonus);
        Assert.Equal(start, set.GetAttributeValue(Attrib.Strength));
    }

    [Fact]
    public void An_attribute_bonus_that_is_added_twice_counts_once()
    {
        var bonus = Raw(5, 0, true);
        set.AddRawBonus(bonus);
        set.AddRawBonus(bonus);
        Assert.Equal(5, set.GetAttributeValue(Attrib.Strength));
        Assert.True(set.GetAttributeTimeBuffed(Attrib.Strength));
        set.AddRawBonus(Raw(5, 0));
        Assert.Equal(10, set.GetAttributeValue(Attrib.Strength));

        set.RemoveRawBonus(bonus);
        Assert.Equal(5, set.GetAttributeValue(Attrib.Strength));
        Assert.False(set.GetAttributeTimeBuffed(Attrib.Strength));
        set.ResetValues();
        Assert.Equal(5, set.GetAttributeValue(Attrib.Strength));
        set.DropBonuses();
        Assert.Equal(0, set.GetAttributeValue(Attrib.Strength));
    }

    [Fact]
    public void An_attribute_that_does_not_add_up_keeps_its_first_value()
    {
        foreach (var value in (float[])[0, 12, 3])
        {
            set.AddToAttribute(Attrib.Speed, value);
            set.AddToAttribute(Attrib.Health, value);
        }
        Assert.Equal(12, set.GetAttributeValue(Attrib.Speed));
        Assert.Equal(15, set.GetAttributeValue(Attrib.Health));
    }

    [Fact]
    public void Reading_the_attribute_None_returns_0_and_logs_an_error()
    {
        var said = new List<string>();
        void Hear(LogLevel level, string message) => said.Add(message);
        Log.Written += Hear;
        Assert.Equal(0, set.GetAttributeValue(Attrib.None));
        Log.Written -= Hear;
        Assert.Equal(["[GetAttributeValue] ==> OUT OF RANGE ATTRIB: None"], said);
    }

    [Fact]
    public void The_difference_of_two_attribute_sets_is_in_whole_numbers()
    {
        var other = new Attributes();
        set.SetBaseValue(Attrib.Damage, 2.5f);
        other.SetBaseValue(Attrib.Damage, 1.5f);
        other.SetBaseValue(Attrib.Defense, 7.4f);
        var change = set.AttributeChange(other);
        Assert.Equal(0, change.GetAttributeValue(Attrib.Damage));
        Assert.Equal(-7, change.GetAttributeValue(Attrib.Defense));
    }
}
