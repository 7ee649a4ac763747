namespace Emberway;

/// <summary>What monsters ask him and tell him.</summary>
public sealed partial class Player
{
    /// <summary>0 to 100: each kill brings the next piece of gear nearer.</summary>
    public float gearDropTicker;

    public Vector2 HeadPos => Position + new Vector2(0, 2 * BodyBounds.Extents.Y);

    public float finalVelocity => maxPlayerSpeed;

    /// <summary>Where there is no fighting.</summary>
    public bool OnSpecialNode => false;

    public bool IsSuperActive() => false;

    public bool CanTakeDamageWhileInSuper() => true;

    /// <summary>Something stops the monster before it reaches him.</summary>
    public bool CollisionWithProtection(Monster monster) => false;

    public void OnMonsterTakeMeleeDamage(float hpRemoved) { }

    public void ReduceAbilityCooldowns(float time) { }
}
