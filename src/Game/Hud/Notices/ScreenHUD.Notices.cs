namespace Emberway;

/// <summary>Banners for monsters that the player has defeated for the first time.</summary>
public sealed partial class ScreenHUD
{
    const float BannerTime = 3;

    const int GoblinQueen = 10;

    MonsterMastery? heardMastery;

    /// <summary>Subscribes again when another profile was loaded.</summary>
    void HearMastery()
    {
        if (heardMastery == PlayerManager.monsterMastery)
            return;
        heardMastery = PlayerManager.monsterMastery;
        heardMastery.OnFirstMonsterKill += OnFirstMonsterKill;
        heardMastery.OnEliteKill += OnFirstEliteMonsterKill;
        heardMastery.OnCompletedMastery += OnCompletedMastery;
    }

    void OnFirstMonsterKill(MonsterDef monster)
    {
        OnCompletedMastery(Game.TEXT("ui_common_firstkill"), monster.Name);
        if (monster.id == GoblinQueen)
            MetricManager.Submit(MetricType.ProgressGoblinQueenKilled);
    }

    void OnFirstEliteMonsterKill(MonsterDef monster) => OnCompletedMastery(Game.TEXT("ui_common_elitekill"), $"{Game.TEXT("ui_common_elite")} {monster.Name}");

    void TellPerk(PlayerPerkDef perk) => QueueEvent(Game.TEXT("ui_player_perk_unlocked"), perk.LocalizedName, UIAnimationType.PlayerPerkIcon, BannerTime);

    void OnCompletedMastery(string title, string body) => QueueEvent(title, body, UIAnimationType.MonsterMasteryScore, BannerTime);

    // The hero's temporary status effects, good and bad.

    UIGrid StatusGrid_UIGrid = null!;
    readonly List<CmpStatusEffect> _statusEffects = [];

    public void RefreshStatusEffects(Actor actor) => CmpStatusEffect.Refill(_statusEffects, StatusGrid_UIGrid, actor);

    void UpdateStatusEffects(float dt)
    {
        foreach (var effect in _statusEffects)
            effect.Tick(dt);
    }

    void CleanupStatusEffects() => UIComponents.CleanupOrvCmpList(_statusEffects);

    // Shows damage numbers.

    void ShowNumber(Vector3 worldPosition, string text, DamageFontType font)
    {
        if (Object.ActiveInTree)
            CmpDmgNumber.Spawn(Transform, worldPosition, text, font);
    }

    UISprite DamageGlow_UISprite = null!;
    DamageFlasher damageFlasher = null!;

    /// <summary>Hides the warning about low health when the hero is dead.</summary>
    public bool hideDamageFlasher;

    void MakeGlow() => damageFlasher = new DamageFlasher(DamageGlow_UISprite, Game.Def.damageFlasherArgs);

    void TickGlow(float dt)
    {
        if (_player.isCriticalHealth && !hideDamageFlasher)
            damageFlasher.Enable(false, 1, -1);
        else if (damageFlasher.IsOn)
            damageFlasher.FallOff();
        damageFlasher.Tick(dt);
    }
}
