namespace Emberway;

/// <summary>What its button in a run shows of it.</summary>
public abstract partial class BattleItem
{
    public CmpHudButton? button;

    /// <summary>What is left of its rest; 0 is ready.</summary>
    public float CooldownPercent => ItemDef.cooldownSeconds > 0 ? _cooldown / ItemDef.cooldownSeconds : 0;

    /// <summary>How many he has with him.</summary>
    public int GetItemCount() => _itemInst.equippedCount;

    public string GetIconSpriteName() => ItemDef.IconSpriteName;

    public bool CanUse() => GetItemCount() > 0 && !IsOnCooldown();

    public virtual bool IsTargetable() => false;

    public virtual void EnterCastMode() { }

    public virtual void ExitCastMode() { }
}
