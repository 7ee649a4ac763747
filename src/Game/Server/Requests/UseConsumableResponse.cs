namespace Emberway;

public sealed class UseConsumableResponse : BaseServerResponse
{
    public bool success;
    public bool hasAbility;

    /// <summary>Learnt already.</summary>
    public AbilityInst? abilityInst;
}
