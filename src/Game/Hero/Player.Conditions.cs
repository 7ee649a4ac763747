namespace Emberway;

public sealed partial class Player
{
    /// <summary>What the road asks of him.</summary>
    public int GetConditionalValue(Condition condition) => ConditionValues.Get(this, condition);
}
