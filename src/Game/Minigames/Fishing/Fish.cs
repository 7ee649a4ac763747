namespace Emberway;

/// <summary>
/// A fish in the pond, shown as a shadow. It wanders or rests, notices the bait, nibbles, bites, and fights on the line. Its drives decide what it
/// does next, so that each kind of fish behaves differently.
/// </summary>
public sealed partial class Fish : Component
{
    SpriteRenderer Sprite_SpriteRenderer = null!;
    OrvAnimator Sprite_OrvAnimator = null!;
    TrailEmitter Sprite_TrailEmitter = null!;
    Transform Fish_T = null!;

    readonly Dictionary<BehaviorDrive, FishBehaviorModule> _behaviorEngine = [];
    readonly Dictionary<int, float> _lurePreferences = [];
    FishDef _def = null!;
    FishingBehaviorData _data = null!;
    Bobber _bobber = null!;
    BobberMovementRates _movementPreference;

    /// <summary>The pond's record of this fish.</summary>
    public FishInstance basedFish = null!;

    public float strengthCache;
    public FishBehavior state;
    public FleeingReason fledReason;

    /// <summary>The point that the fish swims towards.</summary>
    public Vector3 goalPoint;

    float _health;
    float _maxHealth;
    float _lurePreferenceSurface = 1;
    float _lurePreferenceUnderwater = 1;
    int _hitCounter;
    bool _caught;

    public bool Exhausted => _health <= 0;

    public float HealthPercent => _health / _maxHealth;

    /// <summary>The position at which the HUD shows the length and tension of the line.</summary>
    public Vector3 HpBarPosition => Fish_T.Position + new Vector3(0, _data.fishHpBarOffset, 0);

    Vector2 Place => Fish_T.Position.Vec2();

    protected override void OnCreate() => InstaFinderUtils.BindAll(this, Object);

    /// <summary>Spawns the fish at a random place in the pond.</summary>
    public static Fish SpawnFish(FishInstance baseFish)
    {
        var fish = ObjectPooling.Spawn(Game.Def.fishingBehavior.fishTemplate!, FishingManager.RandomLocationWithinCurrentFishingNook(), Rng.Range(0f, 360f))!;
        fish.basedFish = baseFish;
        return fish;
    }

    /// <param name="fromFishGod">The fish has been called, and falls from the sky first.</param>
    public void SetContent(bool fromFishGod)
    {
        (_def, _data, _bobber) = (basedFish.Def, Game.Def.fishingBehavior, FishingManager.bobber);
        var leeway = _def.strength * (_def.weightLow / _def.weightHigh + _def.lengthLow / _def.lengthHigh) / 2;
        strengthCache = _def.strength + leeway * (basedFish.secondaryRoll - basedFish.randomRoll);
        MakeDrives();
        ResetState();
        goalPoint = FishingManager.RandomLocationWithinCurrentFishingNook();
        var (lethargy, restlessness) = (Drive(BehaviorDrive.Lethargy).minRange, Drive(BehaviorDrive.Restlessness).minRange);
        state = (FishBehavior)(-1);
        SetState(Rng.Value * (lethargy + 3 * restlessness) <= lethargy ? FishBehavior.Still : FishBehavior.Wander);
        RecheckBobberLurePreference();
        TakeShape();
        if (fromFishGod)
            Routines.Start(FallCR(), Object);
        else
            Appear();
    }

    void MakeDrives()
    {
        Make(BehaviorDrive.Aggression, _def.aggressionRate, _def.baseAggressionMin, _def.baseAggressionMax);
        Make(BehaviorDrive.Curiosity, _def.curosityRate, _def.baseCuriosityMin, _def.baseCuriosityMax);
        Make(BehaviorDrive.Hunger, _def.hungerRate, _def.baseHungerMin, _def.baseHungerMax);
        Make(BehaviorDrive.Lethargy, _def.lethargyRate, _def.baseLethargyMin, _def.baseLethargyMax);
        Make(BehaviorDrive.Pacifism, _def.pacifismRate, _def.basePacifismMin, _def.basePacifismMax);
        Make(BehaviorDrive.Restlessness, _def.restlessnessRate, _def.baseRestlessnessMin, _def.baseRestlessnessMax);
        Make(BehaviorDrive.Submerge, _def.submergeRate, _def.baseSubmergeMin, _def.baseSubmergeMax);
        Make(BehaviorDrive.Surface, _def.surfaceRate, _def.baseSurfaceMin, _def.baseSurfaceMax);

        void Make(BehaviorDrive drive, float rate, float min, float max) => _behaviorEngine[drive] = new FishBehaviorModule(rate, min, max);
    }

    FishBehaviorModule Drive(BehaviorDrive drive) => _behaviorEngine[drive];

    /// <summary>Resets everything that the pooled object has kept from an earlier fish.</summary>
    void ResetState()
    {
        _health = _maxHealth = _def.hp;
        (_biteChance, _nibbleTime, _hitCounter, _currentDistanceToGoal, _biteDistance) = (0, 0, 0, 0, 0);
        (_speed, _rotationalSpeed, _ignoredTimer, _struggleToPointTime, _speedFactor) = (0, 0, 0, 0, 1);
        (_baitSighted, _caught, _startledThisCast, _submerged, _falling) = (false, false, false, false, false);
        fledReason = FleeingReason.NotFleeing;
        _lurePreferences.Clear();
        foreach (var lure in _def.lurePreferences)
            _lurePreferences[lure.id] = lure.preference;
        _movementPreference =
            (_def.noActivity ? BobberMovementRates.Still : 0)
            | (_def.lowActivity ? BobberMovementRates.Low : 0)
            | (_def.midActivity ? BobberMovementRates.Mid : 0)
            | (_def.highActivity ? BobberMovementRates.High : 0)
            | (_def.constantActivity ? BobberMovementRates.Constant : 0);
    }

    /// <summary>Sets the size of the shadow, and the glitter of rare fish.</summary>
    void TakeShape()
    {
        _realLength = _data.GetRealLength(_def.apperanceSize);
        _data.GetFishAnimation(_def.apperanceSize)!.AssignAnimations(Sprite_OrvAnimator);
        var glitters = _def.Rarity is Rarity.Rare or Rarity.Legendary;
        Sprite_TrailEmitter.Enabled = glitters;
        if (glitters)
            Sprite_TrailEmitter.Init(_def.Rarity == Rarity.Legendary ? _data.legendaryFishTrail : _data.rareFishTrail, rateFactor: Rng.Range(0.95f, 1.05f));
    }

    /// <summary>Recomputes how much this fish likes the current lure, both at the surface and under water.</summary>
    public void RecheckBobberLurePreference()
    {
        if (FishingManager.GetCurrentLureInst() is not { lureDef: { } lure })
        {
            _lurePreferenceSurface = _lurePreferenceUnderwater = 0;
            return;
        }
        var liking = (1 + Game.player.GetAttributeValue(Attrib.FishInterest) / 100) * _lurePreferences.GetValueOrDefault(lure.id, 1);
        (_lurePreferenceSurface, _lurePreferenceUnderwater) = (liking * lure.surfaceEffect, liking * lure.underEffect);
    }

    public void Tick(float dt)
    {
        if (_falling)
            return;
        Act(dt);
        Move(dt);
        if (Sprite_TrailEmitter.Enabled)
            Sprite_TrailEmitter.Tick(dt);
    }

    /// <summary>Called when the fish has been reeled in.</summary>
    public void GetCaught()
    {
        _caught = true;
        FishingManager.CaughtFish(this);
        ObjectPooling.Despawn(this);
    }

    /// <summary>Makes the fish flee, unless it has been caught already.</summary>
    public void Flee(FleeingReason reason)
    {
        fledReason = reason;
        if (!_caught)
            SetState(FishBehavior.Fleeing);
    }
}

public enum FishBehavior
{
    Wander = 0,
    Still = 1,
    Baited = 2,
    Nibbling = 3,
    BackingOff = 4,
    HookedReeling = 5,
    HookedFighting = 6,
    Fleeing = 7,
}

public enum FleeingReason
{
    NotFleeing = 0,
    FishGod = 1,
    PulledOut = 2,
    Ignored = 3,
    LineBroke = 4,
    TooFar = 5,
}
