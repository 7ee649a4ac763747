namespace Emberway;

/// <summary>An ability as the hero uses it in a run.</summary>
public partial class BattleAbility
{
    /// <summary>What the player has learnt; none for a cast that comes from elsewhere.</summary>
    public AbilityInst? _ability;

    public Player? player;

    /// <summary>From the start of a use until it is done.</summary>
    public bool isActive;

    /// <summary>While it works no other ability and no tool can be used.</summary>
    public bool preventsOtherAbilityUse;
    public bool canUseWeaponDuring;
    public bool canBlockDuring;
    public float currentCooldownTime;

    public bool IsOnCooldown() => currentCooldownTime > 0;

    /// <summary>It waits for the player to show it a target.</summary>
    public virtual bool IsTargetable() => false;

    /// <summary>The weapon's clip has come to its moment.</summary>
    public virtual void EnableAbility() { }

    public virtual void DisableAbility() { }

    public virtual void Tick(float deltaTime) { }

    public virtual void Use(bool freeCast) => isActive = true;

    /// <summary>A web covers its button.</summary>
    public void WebDisable() { }

    /// <summary>It leaves its place.</summary>
    public virtual void Cleanup() { }

    /// <summary>What it gives while it works. The hero asks for it again whenever his numbers are built anew.</summary>
    public virtual void ApplyActiveAttributeModifiers(Attributes attributes) { }
}
