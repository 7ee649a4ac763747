/*
 * Checks the evaluation of condition lists, both the result and which conditions were asked. Parse
 * turns a text into nested Letter objects, SetLastRequiredCheck prepares the list, and
 * EvaluateConditions then goes through it while each plain letter adds its name to a shared list.
 */
namespace Emberway.Tests.Foundation;

public sealed class ConditionTests
{
    /// <summary>A condition that records when it is evaluated; capital letters are true. A container evaluates its own list.</summary>
    sealed class Letter(char name, bool or, List<ICondition> nested, List<char> asked) : ICondition
    {
        public bool Evaluate(object? arg)
        {
            if (nested.Count > 0)
                return ConditionalEvaluator.EvaluateConditions(nested, LastFalse, LastTrue, arg);
            asked.Add(name);
            return char.IsUpper(name);
        }

        public ConditionAppending Appending => or ? ConditionAppending.OR : ConditionAppending.AND;

        public List<ICondition> AppendedConditions => nested;

        public bool CanAppend => nested.Count > 0;

        public int LastFalse { get; set; }

        public int LastTrue { get; set; }
    }

    /// <summary>Parses a text such as "A&amp;b|(C&amp;d)" into a list.</summary>
    static List<ICondition> Parse(string text, List<char> asked, ref int at)
    {
        var conditions = new List<ICondition>();
        // Holds the operator read last, so a condition carries the one in front of it; the first
        // in a list counts as AND.
        var or = false;
        for (; at < text.Length && text[at] != ')'; at++)
        {
            if (text[at] is '&' or '|')
            {
                or = text[at] == '|';
                continue;
            }
            List<ICondition> nested = [];
            var name = text[at];
            if (name == '(')
            {
                at++;
                // The inner call stops on the closing bracket, and the loop's own step then passes
                // it.
                nested = Parse(text, asked, ref at);
            }
            conditions.Add(new Letter(name, or, nested, asked));
        }
        return conditions;
    }

    /// <summary>
    /// In each row with conditions, the result is that of the last one asked. Thus a&amp;B|c ends
    /// at B and holds although a is false, while A|b&amp;C ends at b and does not hold.
    /// </summary>
    [Theory]
    [InlineData("", true, "")]
    [InlineData("a", false, "a")]
    [InlineData("a&B&C", false, "a")]
    [InlineData("A&B&C", true, "ABC")]
    [InlineData("A|b|c", true, "A")]
    [InlineData("a|b|c", false, "abc")]
    [InlineData("a&B|c", true, "aB")]
    [InlineData("A|b&C", false, "Ab")]
    [InlineData("(A&b)", true, "A")]
    [InlineData("(A&b)&C", false, "Ab")]
    [InlineData("C&(a|B)", true, "CaB")]
    public void Conditions_are_evaluated_in_order_and_no_further_than_needed(string text, bool holds, string asked)
    {
        var seen = new List<char>();
        var at = 0;
        var conditions = Parse(text, seen, ref at);
        // Must run before the evaluation, which needs both values. Mind the order: AssignValues
        // gives lastTrue first, EvaluateConditions takes lastFalse first.
        ConditionalEvaluator.SetLastRequiredCheck(conditions).AssignValues(out var lastTrue, out var lastFalse);
        Assert.Equal((holds, asked), (ConditionalEvaluator.EvaluateConditions(conditions, lastFalse, lastTrue), string.Concat(seen)));
    }

    [Fact]
    public void Number_conditions_support_all_comparisons()
    {
        var below = Enum.GetValues<ConditionComparison>().Where(way => ConditionalEvaluator.OperatorEvaluate(3, 5, way));
        Assert.Equal([ConditionComparison.LessThan, ConditionComparison.LessThanOrEqualTo, ConditionComparison.NotEqualTo], below);
        // A value outside the enum gives false, even for equal numbers.
        Assert.False(ConditionalEvaluator.OperatorEvaluate(5, 5, (ConditionComparison)9));
    }
}
