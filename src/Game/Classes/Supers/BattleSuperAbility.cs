using System.Numerics;

namespace Emberway;

/// <summary>The super form of a class: it charges while the hero runs and fights, and lasts as long as its charge.</summary>
public abstract partial class BattleSuperAbility(Player player)
{
    protected readonly Player _player = player;
    protected SuperAbilityState _currentState;
    float _currentCharge;

    public float CurrentCharge
    {
        get => _currentCharge;
        set => _currentCharge = Math.Clamp(value, 0, Game.Def.superAbilityDefs.maxCharge);
    }

    public SuperAbilityState CurrentState => _currentState;

    public bool IsNotActive() => _currentState == SuperAbilityState.NotActive;

    public bool IsInIntroState() => _currentState == SuperAbilityState.Intro;

    public bool IsActive() => _currentState == SuperAbilityState.Active;

    public float ChargeRatio => Game.Def.superAbilityDefs.maxCharge is > 0 and var full ? _currentCharge / full : 0;

    public float GetChargePercent() => Math.Clamp(ChargeRatio, 0, 1);

    public bool CanUse() => _currentCharge >= Game.Def.superAbilityDefs.maxCharge;

    public void ModifySuper(float amount) => CurrentCharge += amount;

    public abstract void Activate();

    public abstract bool IsAttacking();

    public abstract string GetIconName();

    public virtual void Tick(float dt) { }

    public virtual void SuperDeactivated() => _currentState = SuperAbilityState.NotActive;

    public virtual bool CanTakeDamage() => true;

    public virtual void HandleTouch(Vector3 worldPosition) { }
}
