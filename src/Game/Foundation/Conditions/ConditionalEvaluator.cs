namespace Emberway;

/// <summary>
/// Evaluates lists of conditions that are joined by "and" and "or", from first to last without precedence. A list is prepared once, so that later
/// evaluations stop as early as possible.
/// </summary>
public static class ConditionalEvaluator
{
    /// <summary>After the last "and" a true result is final, after the last "or" a false one. Nested lists are prepared too.</summary>
    public static LastRequiredValues SetLastRequiredCheck(List<ICondition> conditions)
    {
        // A single container is decided by its first condition; content relies on that.
        if (conditions.Count < 2)
            return default;
        var (lastTrue, lastFalse) = (0, 0);
        for (var i = 0; i < conditions.Count; i++)
        {
            var condition = conditions[i];
            if (i > 0 && condition.Appending == ConditionAppending.OR)
                lastFalse = i;
            else if (i > 0)
                lastTrue = i;
            if (!condition.CanAppend || condition.AppendedConditions.Count == 0)
                continue;
            SetLastRequiredCheck(condition.AppendedConditions).AssignValues(out var nestedTrue, out var nestedFalse);
            condition.LastTrue = nestedTrue;
            condition.LastFalse = nestedFalse;
        }
        return new LastRequiredValues(lastTrue, lastFalse);
    }

    /// <summary>An empty list is true.</summary>
    public static bool EvaluateConditions(List<ICondition> conditions, int lastFalseIndex, int lastTrueIndex, object? arg = null)
    {
        var result = true;
        for (var i = 0; i < conditions.Count; i++)
        {
            result = conditions[i].Evaluate(arg);
            if (i >= (result ? lastTrueIndex : lastFalseIndex))
                return result;
        }
        return result;
    }

    public static bool OperatorEvaluate(int instanceNumber, int definitionNumber, ConditionComparison compareType) =>
        compareType switch
        {
            ConditionComparison.Equalto => instanceNumber == definitionNumber,
            ConditionComparison.LessThan => instanceNumber < definitionNumber,
            ConditionComparison.LessThanOrEqualTo => instanceNumber <= definitionNumber,
            ConditionComparison.GreaterThanOrEqualTo => instanceNumber >= definitionNumber,
            ConditionComparison.GreaterThan => instanceNumber > definitionNumber,
            ConditionComparison.NotEqualTo => instanceNumber != definitionNumber,
            _ => false,
        };
}
