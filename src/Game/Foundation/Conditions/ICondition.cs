namespace Emberway;

/// <summary>One condition for a battle trigger or a cut scene. Containers hold a list of conditions.</summary>
public interface ICondition
{
    bool Evaluate(object? arg);

    /// <summary>How this condition is joined to those before it; ignored for the first one.</summary>
    ConditionAppending Appending { get; }

    List<ICondition> AppendedConditions { get; }

    /// <summary>True for containers.</summary>
    bool CanAppend { get; }

    /// <summary>The index from which a false result, or a true one, decides the nested list.</summary>
    int LastFalse { get; set; }

    int LastTrue { get; set; }
}
