namespace Emberway;

/// <summary>What monsters ask him and tell him.</summary>
public sealed partial class Player
{
    /// <summary>0 to 100: each kill brings the next piece of gear nearer.</summary>
    public float gearDropTicker;

    public bool CanTakeDamageWhileInSuper() => true;

    public void OnMonsterTakeMeleeDamage(float hpRemoved) { }

    public void ReduceAbilityCooldowns(float time) { }
}
