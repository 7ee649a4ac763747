namespace Emberway;

/// <summary>The monster's status effects, and healing.</summary>
public sealed partial class Monster
{
    /// <summary>From the place of the status icons to that of the words.</summary>
    static readonly Vector3 aboveIcons = new(0, 0.35f, 0);
    static readonly Vector3 aboveBar = new(0, 0.15f, 0);

    Living<GenEffect> _stunEffect;
    Living<GenEffect> _chronoMasterEffect;

    public override bool AddStatusEffect(StatusEffect statusEffect)
    {
        var type = statusEffect.type;
        if (IsBoss && type is StatusEffectType.Frost or StatusEffectType.Fear or StatusEffectType.Stun)
            return false;
        if (type == StatusEffectType.Stun)
            ShowStars(statusEffect.totalDuration);
        var isNew = !HasStatusEffect(type);
        // The same effect may be applied to many actors, so each of them works with its own copy.
        statusEffect = statusEffect.Unbound();
        if (!base.AddStatusEffect(statusEffect))
            return false;
        if (type == StatusEffectType.ChronoMaster)
            StopTime(statusEffect);
        if (statusEffect.def.isPositive)
            return true;
        if (statusEffect.source is Player hero)
            statusEffect.ModifyTime(hero.GetAttributeValue(Attrib.StatusEffectIncrease));
        if (isNew)
            Say(Game.TEXT($"ui_status_effect_{(int)type}"));
        return true;
    }

    /// <summary>In a crowd and for a boss the words are small, and only one is shown at a time. The other effects show only their icons.</summary>
    void Say(string word)
    {
        if (!IsBoss && !ActorFactory.IsCrowded)
            Game.CreateCrowdLabel(HPBarPosition + aboveIcons, word, UIInGameLabelType.Resist);
        else if (FXManager.IsShowing(UIInGameLabelType.SmallResist))
            return;
        else if (IsBoss)
            FXManager.SpawnBossLabel(word);
        else
            FXManager.SpawnCrowdLabel(HPBarPosition + aboveBar, word);
        // The icon would flash up before the next step hides it behind its word.
        statusEffectBar?.Tick(0);
    }

    void ShowStars(float seconds)
    {
        if (_stunEffect.Exists)
            return;
        var stars = Game.CreateGenEffect(headTransform.Position.Vec2(), GenEffectType.StunEffect);
        stars.SetParentAndOffset(stance, headTransform.Position);
        _stunEffect = stars;
        var shown = _stunEffect;
        Routines.After(seconds, () => GenEffect.IfNotNullKill(ref shown), null, RoutineScope.Run);
    }

    void StopTime(StatusEffect statusEffect)
    {
        CleanupChronoMasterEffect();
        _chronoMasterEffect = Game.CreateGenEffect(Position.Vec2(), GenEffectType.ChronoMaster, followTransform: headTransform);
        statusEffect.OnRemoval = CleanupChronoMasterEffect;
    }

    void CleanupChronoMasterEffect() => GenEffect.IfNotNullKill(ref _chronoMasterEffect);

    public override void PlayStatusEffectPaletteAnim(StatusEffect statusEffect)
    {
        var tints = Game.Def.animPaletteDefs;
        if (statusEffect.type == StatusEffectType.Frost)
            PlayPaletteAnim(tints.iceAnim, statusEffect.currentDuration);
        else if (statusEffect.type == StatusEffectType.ShadowTouch)
            PlayPaletteAnim(tints.lightPurpleAnim, statusEffect.currentDuration);
        else if (statusEffect.type == StatusEffectType.Invulnverable)
            PlayPaletteAnim(tints.yellowAnim, statusEffect.currentDuration);
    }

    /// <summary>The number shown is the full amount, even if less health was missing.</summary>
    public override void HealHP(float amount, bool playEffect)
    {
        SetBase(Attrib.CurrentHealth, MathF.Min(CurHP + amount, MaxHP));
        if (playEffect)
            PlayPaletteAnim(Game.Def.animPaletteDefs.greenAnim, 1);
        Game.CreateDamageLabel(headTransform.Position, MathF.Round(amount), DamageFontType.HealHP);
    }

    // Slowing the hero down during a fight. The hero computes most of these values and stores them here.

    public bool engageMentZoneActive;
    public bool applyingPlayerSlow;
    public float currentNormalSlow;
    public float currentTickSlow;
    public float currentMaxSlow;
    public float currentEngagementSlow;

    void UpdateEngageZone(float dt)
    {
        if (!monsterDef.useEngagementZone || !engageMentZoneActive)
            return;
        if (targetPlayer.Exists() && targetPlayer.HeadPos.Y >= EngageZoneY)
            currentEngagementSlow += monsterDef.engageZoneSlowdown * dt;
        else
            currentEngagementSlow = 0;
    }
}
