namespace Emberway;

/// <summary>Cooldowns of effects from gear, skills and relics, in seconds.</summary>
public sealed partial class Player
{
    float _mindSurgeSkillTimer;
    float _currentPyromaniacTimer;
    float _BombOnDodgeProcTimer;
    float _anticipationTimer;
    float _staticShockAttackTimer;
    float _quakeOnAttackTimer;
    float _solarFlareAttackTimer;
    public float theAbsoluteEffectTimer;
    float lastDitchTimer;
    float _lastBreathTimer;
    float _safetyMeasuresTimer;
    float _terrorVeilTimer;
    float _spectralRaimentTimer;
    float _nobleCrownTimer;
    float _theEndTimer;
    float _sovereignMailTimer;
    float _azureTimer;
    float _nightmaresEmbraceTimer;
    public float gaurdianAngelTimer;
    public float notYetTimer;
    float _artilleryRelicTimer;
    float _smiteRelicTimer;
    float _endureRelicTimer;
    float _snowballRelicTimer;
    float _rootRelicTimer;
    float _instantKillTimer;

    /// <summary>Started by a hit; when it ends, first aid heals the hero.</summary>
    float _firstAidTimer;
    public float mysteryChestSpawnTimer;

    /// <summary>From 0 to 100: each kill brings the next piece of gear closer.</summary>
    public float gearDropTicker;

    void TickTimers(float dt)
    {
        TickCasts(dt);
        Game.DecrementTimer(ref _BombOnDodgeProcTimer, dt);
        Game.DecrementTimer(ref _anticipationTimer, dt);
        Game.DecrementTimer(ref _staticShockAttackTimer, dt);
        Game.DecrementTimer(ref _quakeOnAttackTimer, dt);
        Game.DecrementTimer(ref _solarFlareAttackTimer, dt);
        Game.DecrementTimer(ref theAbsoluteEffectTimer, dt);
        Game.DecrementTimer(ref lastDitchTimer, dt);
        Game.DecrementTimer(ref _lastBreathTimer, dt);
        Game.DecrementTimer(ref _safetyMeasuresTimer, dt);
        Game.DecrementTimer(ref _terrorVeilTimer, dt);
        Game.DecrementTimer(ref _spectralRaimentTimer, dt);
        Game.DecrementTimer(ref _nobleCrownTimer, dt);
        Game.DecrementTimer(ref _theEndTimer, dt);
        Game.DecrementTimer(ref _sovereignMailTimer, dt);
        Game.DecrementTimer(ref _azureTimer, dt);
        Game.DecrementTimer(ref _nightmaresEmbraceTimer, dt);
        Game.DecrementTimer(ref _brillianceMantleTimer, dt);
        Game.DecrementTimer(ref gaurdianAngelTimer, dt);
        Game.DecrementTimer(ref notYetTimer, dt);
        Game.DecrementTimer(ref _artilleryRelicTimer, dt);
        Game.DecrementTimer(ref _smiteRelicTimer, dt);
        Game.DecrementTimer(ref _endureRelicTimer, dt);
        Game.DecrementTimer(ref _snowballRelicTimer, dt);
        Game.DecrementTimer(ref _rootRelicTimer, dt);
        Game.DecrementTimer(ref _instantKillTimer, dt);
        if (Game.DecrementTimer(ref _firstAidTimer, dt))
            HealHP(GetAttributeValue(Attrib.FirstAidHeal) + GetAttributeValue(Attrib.FirstAidBonus), true);
        if (Game.DecrementTimer(ref mysteryChestSpawnTimer, dt) && !PlayerManager.HasMysteryChest(MysteryChestType.Mystery))
            Game.CheckServerForMysteryChestDrop(MysteryChestType.Mystery, UI.WorldToUI(Transform.Position));
    }

    /// <summary>The cooldowns of the late revive and of the deadly hit, <c>notYetTimer</c> and <c>_instantKillTimer</c>, go on in the next run.</summary>
    void ResetTimers()
    {
        _BombOnDodgeProcTimer = _firstAidTimer = 0;
        _staticShockAttackTimer = _quakeOnAttackTimer = _solarFlareAttackTimer = theAbsoluteEffectTimer = 0;
        lastDitchTimer = _lastBreathTimer = _safetyMeasuresTimer = _terrorVeilTimer = _spectralRaimentTimer = _nobleCrownTimer = 0;
        _theEndTimer = _sovereignMailTimer = _azureTimer = _nightmaresEmbraceTimer = _brillianceMantleTimer = gaurdianAngelTimer = 0;
        _artilleryRelicTimer = _smiteRelicTimer = _endureRelicTimer = _snowballRelicTimer = _rootRelicTimer = 0;
        ResetAnticipationTimer();
    }

    public void ResetAnticipationTimer() => _anticipationTimer = Game.Def.anticipationSkillTimer;

    public void SetMysteryChestTimer()
    {
        var time = DefManager.globalPlayerDataFile.mysteryChestRewards.rewardTime;
        mysteryChestSpawnTimer = Engine.Rng.Range(time.min, time.max);
    }
}
