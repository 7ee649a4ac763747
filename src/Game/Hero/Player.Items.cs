namespace Emberway;

/// <summary>The items that the hero has taken into the run.</summary>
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

    /// <summary>True when there was one to make ready.</summary>
    public bool ResetRandomItemCooldowns()
    {
        if (_battleItems.Where(item => item?.IsOnCooldown() == true).ToList().RandElement() is not { } item)
            return false;
        item.ReduceCooldown(AnyCooldown);
        return true;
    }

    /// <summary>An item of no group cools down alone.</summary>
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
    }

    public void ReducePotionCooldownTime(float seconds)
    {
        foreach (var item in _battleItems)
        {
            if (item?.ItemDef.subtype == ItemSubtype.Potion)
                item.ReduceCooldown(seconds);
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

    public void ReduceBattleCooldownsByPercentOfBaseCooldown(float fraction) => battleTool?.ReduceCooldownByPercent(fraction);

    // A magic bow in front of the hero, for shots that no equipped bow makes.

    const int ReleaseClip = 2;

    Living<GenEffect> bow;

    /// <summary>The bow is drawn and released. One that is still there is used again.</summary>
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

    // Something that is ready waits for the player to point at its target.

    public bool IsInCastMode() => IsBattleItemInCastMode() || IsAbilityInCastMode();

    /// <summary>An ability comes before an item.</summary>
    public void HandleActiveActionInCastMode(Vector3 worldPosition)
    {
        if (Array.Find(_abilities, ability => ability?.IsInCastMode() == true) is { } ability)
            ability.UseTargetted(worldPosition);
        else
            Array.Find(_battleItems, item => item?.IsInCastMode() == true)?.UseTargetted(worldPosition);
    }
}
