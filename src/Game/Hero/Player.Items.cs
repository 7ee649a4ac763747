namespace Emberway;

/// <summary>The items that the hero carries in the run.</summary>
public sealed partial class Player
{
    readonly BattleItem?[] _battleItems = new BattleItem?[EquipSlot.MAX_ITEM_SLOTS];

    public BattleItem? GetBattleItem(int slotIndex) => slotIndex >= 0 && slotIndex < _battleItems.Length ? _battleItems[slotIndex] : null;

    public void SetBattleItem(int slotIndex, BattleItem? item)
    {
        _battleItems[slotIndex] = item;
        item?.SetPlayer(this);
    }

    public bool IsBattleItemInCastMode() => Array.Exists(_battleItems, item => item?.IsInCastMode() == true);

    public bool HasItemOnCooldown() => Array.Exists(_battleItems, item => item?.IsOnCooldown() == true);

    public int GetNumberOfItemsOnCooldown() => _battleItems.Count(item => item?.IsOnCooldown() == true);

    /// <summary>Returns true when an item was on cooldown.</summary>
    public bool ResetRandomItemCooldowns()
    {
        if (_battleItems.Where(item => item?.IsOnCooldown() == true).ToList().RandElement() is not { } item)
            return false;
        item.ReduceCooldown(AnyCooldown);
        item.button?.PlayButtonFlashEffect();
        return true;
    }

    /// <summary>An item without a group has its own cooldown.</summary>
    public void SetBattleItemCooldownForType(ItemSharedCooldownType group, float cooldown, ItemInst used)
    {
        foreach (var item in _battleItems)
        {
            if (item is not null && (group != ItemSharedCooldownType.None || item.ItemDef.id == used.itemDefId))
                item.SetSharedCooldownTime(group, cooldown);
        }
    }

    public void ReduceItemCooldownsByPercentOfBaseCooldown(float fraction)
    {
        foreach (var item in _battleItems)
            item?.ReduceCurrentCooldownByPercentOfBaseCooldown(fraction);
        ScreenHUD.instance.OrNone()?.PlayItemsCooldownReduceEffect();
    }

    public void ReducePotionCooldownTime(float seconds)
    {
        foreach (var item in _battleItems)
        {
            if (item?.ItemDef.subtype != ItemSubtype.Potion || !item.IsOnCooldown())
                continue;
            item.ReduceCooldown(seconds);
            item.button?.PlayCooldownReduceEffect();
        }
    }

    void TickBattleItems(float dt)
    {
        foreach (var item in _battleItems)
            item?.Tick(dt);
    }

    // The hero's tool.

    const float AnyCooldown = 999999;

    public BattleTool? battleTool;

    public void CreateBattleTool()
    {
        battleTool ??= new BattleTool();
        battleTool.Init(this, _classInst?.GetEquippedTool());
    }

    public bool HasToolOnCooldown() => battleTool?.GetCooldownPercent() > 0;

    public void ResetToolCooldown() => battleTool?.ReduceCooldown(AnyCooldown);

    public void ReduceBattleCooldownsByPercentOfBaseCooldown(float fraction)
    {
        battleTool?.ReduceCooldownByPercent(fraction);
        ScreenHUD.instance.OrNone()?.PlayToolCooldownReduceEffect();
    }

    // A magic bow in front of the hero, for arrows that no equipped bow shoots.

    const int ReleaseClip = 2;

    Living<GenEffect> bow;

    /// <summary>Draws and releases the bow. A bow that is still visible is reused.</summary>
    public void ShootBowEffect()
    {
        if (bow.Value is not { } shown)
        {
            shown = Game.CreateGenEffect(Transform.Position.Vec2(), GenEffectType.ArcheryBow, followTransform: Transform);
            shown.currentOffset = Game.Def.playerEffectsDef.bowOffsetPos;
            shown.AddRandomClips();
            bow = new Living<GenEffect>(shown);
        }
        PlayAnimation(nameof(PlayerAnimations.bow_shoot_release), true);
        shown.PlayClipIndex(ReleaseClip, onAnimationFinished: shown.Kill);
    }

    // True while an ability or item waits for the player to choose a target.

    public bool IsInCastMode() => IsBattleItemInCastMode() || IsAbilityInCastMode();

    /// <summary>Abilities are handled before items.</summary>
    public void HandleActiveActionInCastMode(Vector3 worldPosition)
    {
        if (Array.Find(_abilities, ability => ability?.IsInCastMode() == true) is { } ability)
            ability.UseTargetted(worldPosition);
        else
            Array.Find(_battleItems, item => item?.IsInCastMode() == true)?.UseTargetted(worldPosition);
    }
}
