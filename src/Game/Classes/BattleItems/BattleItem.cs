namespace Emberway;

/// <summary>A consumable that the hero has taken into the run.</summary>
public abstract partial class BattleItem(ItemInst itemInst)
{
    /// <summary>The player's own stack: what is used here is gone there.</summary>
    protected readonly ItemInst _itemInst = itemInst;

    protected Player _player = null!;
    public CmpHudButton? button;
    bool _isInCastMode;

    public ItemDef ItemDef => _itemInst.Def!;

    public void SetPlayer(Player player) => _player = player;

    public void SetHudButton(CmpHudButton? shownOn) => button = shownOn;

    /// <summary>How many he has with him.</summary>
    public int GetItemCount() => _itemInst.equippedCount;

    public string GetIconSpriteName() => ItemDef.IconSpriteName;

    public bool CanUse() => GetItemCount() > 0 && !IsOnCooldown();

    /// <summary>It waits for the player to show it a target.</summary>
    public virtual bool IsTargetable() => false;

    public bool IsInCastMode() => _isInCastMode;

    public void EnterCastMode() => _isInCastMode = true;

    public void ExitCastMode() => _isInCastMode = false;

    public virtual void UseTargetted(Vector3 worldPosition) { }

    /// <summary>A web covers its button.</summary>
    public void WebDisable() => button?.StartWebButton();
}
