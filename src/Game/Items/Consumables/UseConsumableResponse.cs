namespace Emberway;

public sealed class UseConsumableResponse : BaseServerResponse
{
    public bool success;
    public bool hasAbility;

    /// <summary>The new ability, already learnt.</summary>
    public AbilityInst? abilityInst;
}
