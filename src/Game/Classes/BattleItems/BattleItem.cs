using System.Numerics;

namespace Emberway;

/// <summary>A consumable that the hero has taken into the run.</summary>
public abstract partial class BattleItem(ItemInst itemInst)
{
    protected readonly ItemInst _itemInst = itemInst;
    protected Player? _player;
    protected float _cooldown;

    public ItemDef ItemDef => _itemInst.Def!;

    public void SetPlayer(Player player) => _player = player;

    public bool IsOnCooldown() => _cooldown > 0;

    public bool IsInCastMode() => false;

    public void ReduceCooldown(float amount) => _cooldown = MathF.Max(_cooldown - amount, 0);

    public void ReduceCurrentCooldownByPercentOfBaseCooldown(float fraction) => ReduceCooldown(ItemDef.cooldownSeconds * fraction);

    /// <summary>Items of one kind cool down together.</summary>
    public void SetSharedCooldownTime(ItemSharedCooldownType group, float cooldown)
    {
        if (ItemDef.sharedCooldownType == group && _cooldown == 0)
            _cooldown = cooldown;
    }

    /// <summary>A web covers its button.</summary>
    public void WebDisable() { }

    /// <param name="freeUse">Nothing is spent.</param>
    public abstract void UseItem(bool freeUse);

    public virtual void UseTargetted(Vector3 worldPosition) { }

    public virtual void Tick(float deltaTime) => ReduceCooldown(deltaTime);
}
