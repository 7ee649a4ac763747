using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A question about the player, the run or the map, with the required answer.</summary>
public sealed class Condition
{
    public ConditionType type;
    public ConditionComparison comparer;

    /// <summary>The value that the answer is compared with; for some questions it is also the id of the object in question.</summary>
    public int requiredValue;

    public int requiredValue2;

    /// <summary>The result of a random roll, kept until the next reset.</summary>
    [JsonIgnore]
    public int oneShotEvaluation = -1;

    [JsonIgnore]
    public bool canEvaluate;

    public void Reset() => canEvaluate = true;

    public Condition Clone() => (Condition)MemberwiseClone();
}
