namespace Emberway;

/// <summary>A consumable that the hero has taken into the run.</summary>
public abstract class BattleItem(ItemInst itemInst)
{
    /// <summary>The player's own stack of the item: what is used in a run is removed from it.</summary>
    protected readonly ItemInst _itemInst = itemInst;

    protected Player _player = null!;
    public CmpHudButton? button;
    bool _isInCastMode;

    public ItemDef ItemDef => _itemInst.Def!;

    public void SetPlayer(Player player) => _player = player;

    public void SetHudButton(CmpHudButton? shownOn) => button = shownOn;

    /// <summary>The number of these items that the hero carries.</summary>
    public int GetItemCount() => _itemInst.equippedCount;

    public string GetIconSpriteName() => ItemDef.IconSpriteName;

    public bool CanUse() => GetItemCount() > 0 && !IsOnCooldown();

    /// <summary>Whether automatic play should use it now.</summary>
    public virtual bool IsWorthUsing => true;

    /// <summary>True when the player has to choose a target first.</summary>
    public virtual bool IsTargetable() => false;

    public bool IsInCastMode() => _isInCastMode;

    public void EnterCastMode() => _isInCastMode = true;

    public void ExitCastMode() => _isInCastMode = false;

    public virtual void UseTargetted(Vector3 worldPosition) { }

    /// <summary>Covers the item's button with a web.</summary>
    public void WebDisable() => button?.StartWebButton();

    // The item's cooldown. Items of one group share their cooldown.

    /// <summary>Seconds of cooldown left; 0 means ready.</summary>
    float _cooldown;

    public bool IsOnCooldown() => _cooldown > 0;

    /// <summary>The remaining part of the item's own cooldown, from 1 to 0.</summary>
    public float CooldownPercent() => ItemDef.cooldownSeconds > 0 ? _cooldown / ItemDef.cooldownSeconds : 0;

    public virtual void Tick(float deltaTime)
    {
        var rate = _player.isCriticalHealth ? 1 + _player.GetAttributeValue(Attrib.PPTimeOfNeedItemCooldownDecrease) / 100 : 1;
        if (Game.DecrementTimer(ref _cooldown, rate * deltaTime) && CanUse())
            button?.PlayButtonFlashEffect();
    }

    /// <summary>Starts the shared cooldown: the shorter one counts, and a running cooldown isn't changed.</summary>
    public void SetSharedCooldownTime(ItemSharedCooldownType group, float cooldown)
    {
        if (ItemDef.sharedCooldownType != group || IsOnCooldown())
            return;
        _cooldown = MathF.Min(ItemDef.cooldownSeconds, cooldown);
        if (ItemDef.subtype == ItemSubtype.Potion)
            _cooldown *= MathF.Max(0, 1 - _player.GetAttributeValue(Attrib.DecreasePotionCooldown) / 100);
    }

    public void ReduceCooldown(float amount) => _cooldown = MathF.Max(_cooldown - amount, 0);

    public void ReduceCurrentCooldownByPercentOfBaseCooldown(float fraction) => ReduceCooldown(ItemDef.cooldownSeconds * fraction);

    /// <summary>The class of each item that can be used in a run, by the id of its definition. All others leave their slot empty.</summary>
    static readonly Dictionary<int, Func<ItemInst, BattleItem>> kinds = new()
    {
        [0] = item => new BombItem(item, BattleItemType.Bomb, nameof(PlayerAnimations.generic_casting)),
        [1] = item => new BombItem(item, BattleItemType.MagicBomb),
        [2] = item => new BombItem(item, BattleItemType.MegaBomb),
        [4] = item => new ThrowingItem(item, ProjectileType.ThrowingKnife),
        [5] = item => new ThrowingItem(item, ProjectileType.Shuriken),
        [7] = item => new HealthPotion(item),
        [8] = item => new HealthPotion(item),
        [9] = item => new HealthPotion(item),
        [10] = item => new HealthPotion(item),
        [11] = item => new SpiritPotion(item),
        [12] = item => new SpiritPotion(item),
        [13] = item => new SpiritPotion(item),
        [14] = item => new SpiritPotion(item),
        [15] = item => new Elixir(item),
        [16] = item => new Elixir(item),
        [17] = item => new RemedyLeaf(item),
        [19] = item => new ThrowingItem(item, ProjectileType.Dart),
        [31] = item => new Candy(item),
        [80] = item => new ThrowingItem(item, ProjectileType.PoisonDart),
        [84] = item => new Food(item, 3),
        [85] = item => new Food(item, 4),
        [86] = item => new Food(item, 5),
        [87] = item => new Food(item, 6, StatusEffectType.StrUp),
        [88] = item => new PigeonWhistle(item),
        [120] = item => new Empowerment(item),
        [128] = item => new Food(item, 7),
        [129] = item => new Food(item, 8),
    };

    public static IEnumerable<int> Ids => kinds.Keys;

    public static BattleItem? Create(ItemInst? item) => item?.Def is null ? null : kinds.GetValueOrDefault(item.itemDefId)?.Invoke(item);

    // Heals by the item's value plus the hero's bonuses for potions.

    protected void HealPlayerFromPotion(float health)
    {
        var percent = PotionBonus(ItemSharedCooldownType.HPPotion, Attrib.IncreaseHPPotionValue);
        if (_player.HasStatusEffect(StatusEffectType.QuenchThirst))
        {
            percent += _player.GetAttributeValue(Attrib.HPPotionIncreasePercent);
            _player.RemoveStatusEffectType(StatusEffectType.QuenchThirst);
        }
        if (_player.isFullHealth && _player.HasAttribVal(Attrib.PPOverHealHealthIncrease))
            _player.AddStatusEffect(new StatusEffect(StatusEffectType.Overheal, this, 1));
        _player.HealHP(health * (1 + percent / 100), true);
    }

    protected void GiveAPToPlayerFromPotion(float points) =>
        _player.ModifyAP(
            points * (1 + PotionBonus(ItemSharedCooldownType.APPotion, Attrib.IncreaseAPPotionValue) / 100),
            playGainEffect: true,
            showNegativeDmgNumber: false,
            showNumber: true
        );

    protected void RestoreHPAPFromElixir(float health, float points)
    {
        var factor = 1 + PotionBonus(ItemSharedCooldownType.None, Attrib.None) / 100;
        _player.ElixirModifyHPAP(health * factor, points * factor, true);
    }

    /// <summary>The hero's bonus for potions, in percent.</summary>
    float PotionBonus(ItemSharedCooldownType group, Attrib ofGroup) =>
        (ItemDef.subtype == ItemSubtype.Potion ? _player.GetAttributeValue(Attrib.IncreasePotionValue) : 0)
        + (group != ItemSharedCooldownType.None && ItemDef.sharedCooldownType == group ? _player.GetAttributeValue(ofGroup) : 0);

    // The steps that all items go through when they are used.

    const int Poor = 1000;
    const float ExtraThrowDelay = 0.2f;

    /// <param name="freeUse">The use isn't counted, doesn't consume the item and starts no cooldown.</param>
    public void UseItem(bool freeUse)
    {
        Audio.PlaySounds(ItemDef.useSounds);
        Audio.PlaySequence(ItemDef.soundSequence);
        if (IsHealthPotion && Rolls(Attrib.RmNegStatEffectOnHPPotUsePerc))
            _player.RemoveRandomNegativeStatusEffect();
        if (!freeUse)
            Spend();
        Apply();
    }

    /// <summary>The item's effect.</summary>
    protected abstract void Apply();

    bool IsHealthPotion => ItemDef.sharedCooldownType == ItemSharedCooldownType.HPPotion;

    bool Rolls(Attrib chance) => Utils.Random.PassesRandomRoll((int)_player.GetAttributeValue(chance));

    void Spend()
    {
        if (_player == Game.player)
            Count();
        if (!IsKept())
        {
            _itemInst.count--;
            _itemInst.equippedCount--;
            PlayerManager.SaveSoon();
        }
        _player.SetBattleItemCooldownForType(ItemDef.sharedCooldownType, ItemDef.cooldownSeconds, _itemInst);
        _player.FlashForItemOrAbilityUse();
        if (ItemDef.subtype == ItemSubtype.Throw && Rolls(Attrib.ThrowAdditionalItemChance))
            Game.DelayedInRun(() => UseItem(true), ExtraThrowDelay);
    }

    void Count()
    {
        if (PlayerManager.Gold < Poor)
            PlayerStatManager.IncrementStat(PlayerStat.UseBattleItemsWithLessThan1000Gold, 1);
        if (_player.isLowHealth)
            PlayerStatManager.IncrementStat(PlayerStat.UseBattleItemsAtLowHp, 1);
        if (IsHealthPotion && _player.isFullHealth)
            PlayerStatManager.IncrementStat(PlayerStat.UseHpPotionWhileAtFullHealth, 1);
        PlayerStatManager.IncrementStat(PlayerStat.UseBattleItems, 1);
        PlayerManager.playerAchievements.ModProgress(Achieve.Resourceful, 1);
        PlayerManager.IncreaseUsageCount(UsageType.Items, ItemDef.id, 1);
    }

    /// <summary>True when the item isn't consumed, by chance or because an attribute pays for it.</summary>
    bool IsKept()
    {
        var chance = _player.GetAttributeValue(Attrib.DontConsumeBattleItemOnUseChance);
        if (PlayerManager.Gold < Poor)
            chance += _player.GetAttributeValue(Attrib.PPFrequentItemerFreeItemChance);
        return Utils.Random.PassesRandomRoll((int)chance)
            || IsHealthPotion && _player.HasStatusEffect(StatusEffectType.QuenchThirst) && Rolls(Attrib.QuenchThirstDontConsumeHPPotionChance);
    }
}
