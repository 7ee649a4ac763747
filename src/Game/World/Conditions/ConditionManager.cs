/*
 * Decides whether a player meets conditions. MeetsAllConditions passes them one by one to
 * ConditionCheck, which gets the current value from the player's GetConditionalValue and hands it
 * to CompareValue. An empty list counts as met, since nothing in it can fail.
 */
namespace Emberway;

public static class ConditionManager
{
    const int NoValue = -1;

    /// <summary>Stops at the first condition that fails, so that later ones keep their rolls.</summary>
    public static bool MeetsAllConditions(Player? player, List<Condition> conditions)
    {
        for (var i = 0; i < conditions.Count; i++)
        {
            if (!ConditionCheck(player, conditions[i]))
                return false;
        }
        return true;
    }

    public static bool ConditionCheck(Player? player, Condition condition)
    {
        var value = player.Exists() ? player.GetConditionalValue(condition) : NoValue;
        // -1 is ruled out before the comparison, because "LessThan 5" would otherwise hold for a
        // missing player or an unanswerable question.
        return value != NoValue && CompareValue(condition, value);
    }

    public static bool CompareValue(Condition condition, int currentValue) =>
        condition.comparer switch
        {
            ConditionComparison.Equalto => currentValue == condition.requiredValue,
            ConditionComparison.LessThan => currentValue < condition.requiredValue,
            ConditionComparison.LessThanOrEqualTo => currentValue <= condition.requiredValue,
            ConditionComparison.GreaterThanOrEqualTo => currentValue >= condition.requiredValue,
            ConditionComparison.GreaterThan => currentValue > condition.requiredValue,
            _ => false,
        };
}
