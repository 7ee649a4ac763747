namespace Emberway;

/// <summary>The held weapon. Its clips say when it can strike.</summary>
public sealed class GearWeapon : Gear
{
    /// <summary>All weapons are swung alike.</summary>
    public const string Clips = "Weapons/4";

    /// <summary>In menus nobody is struck.</summary>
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
