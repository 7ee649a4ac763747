namespace Emberway;

/// <summary>Banners for what the player has beaten for the first time.</summary>
public sealed partial class ScreenHUD
{
    const float BannerTime = 3;

    const int GoblinQueen = 10;

    MonsterMastery? heardMastery;

    /// <summary>A profile that was loaded anew counts anew.</summary>
    void HearMastery()
    {
        if (heardMastery == PlayerManager.monsterMastery)
            return;
        heardMastery = PlayerManager.monsterMastery;
        heardMastery.OnFirstMonsterKill += TellFirstKill;
        heardMastery.OnEliteKill += monster => TellMastery(Game.TEXT("ui_common_elitekill"), $"{Game.TEXT("ui_common_elite")} {monster.Name}");
        heardMastery.OnCompletedMastery += TellMastery;
    }

    void TellFirstKill(MonsterDef monster)
    {
        TellMastery(Game.TEXT("ui_common_firstkill"), monster.Name);
        if (monster.id == GoblinQueen)
            MetricManager.Submit(MetricType.ProgressGoblinQueenKilled);
    }

    void TellPerk(PlayerPerkDef perk) => QueueEvent(Game.TEXT("ui_player_perk_unlocked"), perk.LocalizedName, UIAnimationType.PlayerPerkIcon, BannerTime);

    void TellMastery(string title, string body) => QueueEvent(title, body, UIAnimationType.MonsterMasteryScore, BannerTime);

    // What does the hero good or ill for a while.

    UIGrid StatusGrid_UIGrid = null!;
    readonly List<CmpStatusEffect> _statusEffects = [];

    public void RefreshStatusEffects(Actor actor) => CmpStatusEffect.Refill(_statusEffects, StatusGrid_UIGrid, actor);

    void UpdateStatusEffects(float dt)
    {
        foreach (var effect in _statusEffects)
            effect.Tick(dt);
    }

    void CleanupStatusEffects() => UIComponents.CleanupOrvCmpList(_statusEffects);

    // Damage numbers.

    void ShowNumber(Vector3 worldPosition, string text, DamageFontType font)
    {
        if (Object.ActiveInTree)
            CmpDmgNumber.Spawn(Transform, worldPosition, text, font);
    }

    UISprite DamageGlow_UISprite = null!;
    DamageFlasher damageFlasher = null!;

    /// <summary>No warning of low health over a dead hero.</summary>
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
