namespace Emberway;

/// <summary>
/// Bites, breathes clouds that drift down the lanes, throws debris with its tail, sheds its skin, and attacks from below the ground. Blocking its
/// bite stuns it.
/// </summary>
public sealed class BasiliskBoss : BossHandler<BasiliskData>
{
    public const int STUNNED_ID = 1;

    public const string IDLE = "basilisk_idle";
    public const string DEATH = "basilisk_death";
    public const string WALK = "basilisk_walk";
    public const string ACID_BREATH = "basilisk_acid_breath";
    public const string ANTICIPATE = "basilisk_anticipate";
    public const string ATTACK1 = "basilisk_attack_1";
    public const string ATTACK2 = "basilisk_attack_2";
    public const string BURROW_DOWN = "basilisk_burrow_down";
    public const string UN_BURROW_ATTACK_3 = "basilisk_unburrow_attack_3";
    public const string UN_BURROW_ATTACK_4 = "basilisk_unburrow_attack_4";
    public const string UN_BURROW_TO_IDLE = "basilisk_unburrow_idletransition";
    public const string TAIL_SWIPE = "basilisk_tailswipe";
    public const string UNDERGROUND = "basilisk_underground";
    public const string STUNNED = "basilisk_stunned";

    /// <summary>The clip names, in the order of the boss's clips.</summary>
    public static readonly string[] CLIP_NAMES =
    [
        IDLE,
        DEATH,
        WALK,
        ACID_BREATH,
        ANTICIPATE,
        ATTACK1,
        ATTACK2,
        BURROW_DOWN,
        UN_BURROW_ATTACK_3,
        UN_BURROW_ATTACK_4,
        UN_BURROW_TO_IDLE,
        TAIL_SWIPE,
        UNDERGROUND,
        STUNNED,
    ];

    static readonly string[] PREVIEW_SEQUENCE = [IDLE, ATTACK1, IDLE, ATTACK2, BURROW_DOWN, UN_BURROW_ATTACK_3, BURROW_DOWN, UN_BURROW_TO_IDLE];

    const float BelowScreen = 2;

    DamageData knockupDamage = new();
    bool isUnderground;
    readonly List<MovingHazard> acidClouds = [];

    public override string[] ClipNames => CLIP_NAMES;

    protected override void OnInit()
    {
        base.OnInit();
        isUnderground = false;
        knockupDamage = data.knockupDamage.GetGrowthClone(monster.level);
        PlayAnimationFromStart(IDLE);
    }

    protected override IEnumerator IntroCR()
    {
        yield return PlayAnimationCR(ANTICIPATE);
        PlayAnimationFromStart(IDLE);
        Game.playerCanUseInput = true;
    }

    protected override BossMove[] Moves =>
        [
            new("IDLE", busy: 0, _ => GoToRandomHomePosition(() => PlayAnimationFromStart(IDLE))),
            new("STUNNED", busy: 0, _ => StunBoss(STUNNED, null)),
            new("ATTACK1", busy: ClipTime(ATTACK1), _ => GoToPlayer(() => PlayAnim(ATTACK1, GoToIdleState))),
            new("ATTACK2", busy: ClipTime(ATTACK2), _ => GoToPlayer(() => PlayAnim(ATTACK2, GoToIdleState))),
            new("ACID_BREATH", busy: ClipTime(ACID_BREATH), _ => GoToRandomHomePosition(() => PlayAnim(ACID_BREATH, GoToIdleState))),
            new("TAIL_SWIPE", busy: ClipTime(TAIL_SWIPE), _ => GoToRandomHomePosition(() => PlayAnim(TAIL_SWIPE, GoToIdleState))),
            new("SNAKE_SKIN", busy: ClipTime(ANTICIPATE), _ => GoToRandomHomePosition(() => PlayAnim(ANTICIPATE, ShedSkin))),
            new("UN_BURROW_ATTACK_3", busy: ClipTime(BURROW_DOWN, UN_BURROW_ATTACK_3, UN_BURROW_TO_IDLE), _ => StartCR(BurrowCR(UN_BURROW_ATTACK_3))),
            new("UN_BURROW_ATTACK_4", busy: ClipTime(BURROW_DOWN, UN_BURROW_ATTACK_4, UN_BURROW_TO_IDLE), _ =>
                GoToRandomHomePosition(() => StartCR(BurrowCR(UN_BURROW_ATTACK_4)))
            ),
            new("DEATH", busy: 0, _ => StartCR(DeathSequenceCR())),
        ];

    protected override void EnteredState(BossState state)
    {
        isUnderground = false;
        base.EnteredState(state);
    }

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence(PREVIEW_SEQUENCE);

    protected override int StateAfterBlock => STUNNED_ID;

    protected override string? WalkClip => isUnderground ? null : WALK;

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        isUnderground = false;
        MovingHazard.KillList(acidClouds);
        PlayAnimationFromStart(ANTICIPATE);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (Game.NotPaused())
            MovingHazard.TickList(acidClouds, dt, monster);
    }

    protected override void Cleanup()
    {
        base.Cleanup();
        MovingHazard.KillList(acidClouds);
    }

    [Message]
    public override void DoDamage() => StrikeAtShield();

    /// <summary>A bite that heals the basilisk.</summary>
    [Message]
    public void BloodDrainDamage() => StrikeAtShield(Drain);

    StatusEffect Ailment(StatusEffectType type) => new(type, monster, monster.level);

    void Drain()
    {
        monster.orvSprite.Highlight(data.onDrainHighlight);
        monster.AddStatusEffect(Ailment(StatusEffectType.BasiliskRegen));
        Hero?.AddStatusEffect(Ailment(StatusEffectType.Stun));
        Hero?.AddStatusEffect(Ailment(StatusEffectType.Bleed));
    }

    void ShedSkin()
    {
        monster.orvSprite.Highlight(data.snakeSkinHighlight);
        Audio.PlaySound(SoundFXType.BattlePlayerBlockSuccessful);
        monster.AddStatusEffect(Ailment(StatusEffectType.SnakeSkin));
        GoToIdleState();
    }

    /// <summary>The cloud drifts straight down, beyond the lower edge of the screen.</summary>
    [Message]
    public void SpawnAcidCloud()
    {
        var start = monster.Position.Vec2() + data.acidCloudPos;
        var end = start with { Y = CameraController.worldBounds.Min.Y - BelowScreen };
        acidClouds.Add(new MovingHazard(data.cloudArgs, null, start, end, Ailment(StatusEffectType.BasiliskAcid)));
    }

    [Message]
    public void TailSwipeProjectile() => monster.ProjectileShoot();

    /// <summary>A hero above the basilisk is thrown into the air, and takes damage in the air and again on landing.</summary>
    [Message]
    public void KnockupDamage()
    {
        var place = new Vector2(monster.Position.X, Game.player.Position.Y);
        if (!Game.PlayerOverlapCircle(place, knockupDamage.maximumRadius))
            return;
        Game.player.Jump(data.knockupAmount);
        After(data.knockupDamageWait, () => Game.DamagePlayersInRadius(place, knockupDamage.maximumRadius, monster, knockupDamage.Clone()));
        After(2 * data.knockupDamageFallWait, () => Hero?.TakeDamage(knockupDamage.Clone(), null));
    }

    /// <summary>The basilisk digs in, moves below the hero, comes up with the given clip, digs in again and returns home.</summary>
    IEnumerator BurrowCR(string attack)
    {
        yield return PlayAnimationCR(BURROW_DOWN);
        yield return DigCR(GoToPlayerPosCR());
        yield return PlayAnimationCR(attack);
        yield return DigCR(GoToRandomHomePositionCR());
        yield return PlayAnimationCR(UN_BURROW_TO_IDLE);
        GoToIdleState();
    }

    IEnumerator DigCR(IEnumerator way)
    {
        isUnderground = true;
        StartCR(DustEmitCR());
        PlayAnimationFromStart(UNDERGROUND);
        yield return way;
        isUnderground = false;
    }

    IEnumerator DustEmitCR()
    {
        for (var time = 0f; isUnderground; )
        {
            if (Game.NotPaused())
                time += Game.dt;
            if (time >= data.undergroundEffectTime)
            {
                time = 0;
                Game.CreateRandomPebble(monster.Position, 1);
                Game.CreateGenEffect(monster.Position.Vec2().RandomXYOffset(data.dustSpawnOffset), GenEffectType.BasiliskUnderground);
                CameraController.TinyScreenShake();
            }
            yield return null;
        }
    }

    IEnumerator DeathSequenceCR() => FallAndBurstCR(DEATH);
}
