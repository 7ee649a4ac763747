namespace Emberway;

/// <summary>One condition of a list that starts a battle trigger or lets a scene play. Containers hold a list of their own.</summary>
public interface ICondition
{
    bool Evaluate(object? arg);

    /// <summary>How it joins those before it; the first one joins nothing.</summary>
    ConditionAppending Appending { get; }

    List<ICondition> AppendedConditions { get; }

    /// <summary>True for containers.</summary>
    bool CanAppend { get; }

    /// <summary>From where on a false, or a true, decides the nested list.</summary>
    int LastFalse { get; set; }

    int LastTrue { get; set; }
}
