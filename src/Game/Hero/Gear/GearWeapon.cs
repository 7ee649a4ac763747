namespace Emberway;

/// <summary>The held weapon. Its clips mark the frames that can hit.</summary>
public sealed class GearWeapon : Gear
{
    /// <summary>All weapons use the same clips.</summary>
    public const string Clips = "Weapons/4";

    /// <summary>In menus the weapon hits nothing.</summary>
    public bool ignoreCallbacks;

    protected override string ClipFolder => Clips;

    Player? Striker => ignoreCallbacks ? null : Player.OrNone();

    [Message]
    public void EnableCollision() => Striker?.UseAttack();

    [Message]
    public void EnableAbility() => Striker?.EnableAbility();

    [Message]
    public void DisableAbility() => Striker?.DisableAbility();
}
