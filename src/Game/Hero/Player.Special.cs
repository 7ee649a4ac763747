namespace Emberway;

/// <summary>The weapon's special attack.</summary>
public sealed partial class Player
{
    public const string ANIM_WEAPON_SPECIAL = "weapon_special";
    const float SPECIAL_ATTACK_LOCAL_Y = 0.5625f;

    public SpecialAttack specialAttack = null!;

    public bool IsCharging => specialAttack.active;

    public bool CanStartSpecial =>
        !OnSpecialNode
        && specialAttack is { active: false, stoppedSpecial: false }
        && IsSuperNotActive()
        && state is PlayerState.Alive or PlayerState.SwitchingLanes;

    void PrepareSpecialAttack()
    {
        var template = Game.LoadRes<SceneObject>(Game.Def.specialAttackPrefab)
            ?? throw new ContentException("tuning/GameDef.json", 0, "the special attack has no template");
        specialAttack = Scene.Instantiate(template, parent: Transform).Get<SpecialAttack>()!;
        specialAttack.Init(null, this);
        PlaceSpecialAttack(0);
    }

    /// <summary>Moves the effect to the height of the hero's body.</summary>
    void PlaceSpecialAttack(float height) => specialAttack.Transform.LocalPosition = new Vector3(0, height + SPECIAL_ATTACK_LOCAL_Y, 0);

    /// <summary>Called when the touch ends. A phase without its own pose is released with a plain swing.</summary>
    public void UseSpecialAttack()
    {
        if (specialAttack.currentSpecialAttackPhase is not { playWeaponSpecialAnimation: true })
            UseWeapon(isFromAutoMode: true);
        specialAttack.EndHoldingSpecial();
    }

    public bool CantUseTool() => !IsToolReady || !CanCancelAnimation("tool");

    /// <summary>True when only a swing may still delay the tool.</summary>
    public bool IsToolReady =>
        battleTool is not null && Game.playerCanUseInput && !HasToolOnCooldown() && IsAlive() && !IsUsingAbility() && !Game.IsPaused() && !isSleepingOrStunned;
}
