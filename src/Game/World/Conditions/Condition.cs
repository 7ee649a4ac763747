using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>One question about the player, the run or the map, and the answer that it wants.</summary>
public sealed class Condition
{
    public ConditionType type;
    public ConditionComparison comparer;

    /// <summary>What the answer is compared with; for questions about a thing also its id.</summary>
    public int requiredValue;

    public int requiredValue2;

    /// <summary>The roll of a random chance, kept until the next reset.</summary>
    [JsonIgnore]
    public int oneShotEvaluation = -1;

    [JsonIgnore]
    public bool canEvaluate;

    public void Reset() => canEvaluate = true;

    public Condition Clone() => (Condition)MemberwiseClone();
}
