namespace Emberway;

/// <summary>
/// Attacks with the book, steals souls, teleports, and casts spells: skulls, undead monsters, and rows of tombstones. At low health the necromancer
/// releases the book and casts stronger spells; a hit during the search for the page cancels them.
/// </summary>
public sealed partial class NecroBoss : BossHandler<NecroData>
{
    public const int SPELL_ATTACK_ID = 5;

    const string He = "undead_necromancer_boss_";
    public const string IDLE = He + "idle";
    public const string DEATH = He + "death";
    public const string WALK = He + "walk";
    public const string BOOKSLAM = He + "bookslam";
    public const string RAISE_DEAD_START = He + "raise_dead_start";
    public const string RAISE_DEAD_LOOP = He + "raise_dead_idle";
    public const string RAISE_DEAD_END = He + "raise_dead_end";
    public const string READING_START = He + "reading_start";
    public const string READING_LOOP = He + "reading_loop";
    public const string READING_CAST = He + "reading_spellcast";
    public const string READING_BOOK_CAST = He + "reading_book_spellcast";
    public const string READING_END = He + "reading_finished";
    public const string SOULSTEALER = He + "soulstealer";
    public const string TELEPORT = He + "teleport";
    public const string TELEPORT_IN = He + "teleport_in";

    /// <summary>The clip names, in the order of the boss's clips.</summary>
    public static readonly string[] CLIP_NAMES =
    [
        IDLE,
        DEATH,
        WALK,
        BOOKSLAM,
        RAISE_DEAD_START,
        RAISE_DEAD_LOOP,
        RAISE_DEAD_END,
        READING_START,
        READING_LOOP,
        READING_CAST,
        READING_BOOK_CAST,
        READING_END,
        SOULSTEALER,
        TELEPORT,
        TELEPORT_IN,
    ];

    static readonly string[] PREVIEW_SEQUENCE = [IDLE, TELEPORT, TELEPORT_IN, IDLE, SOULSTEALER, IDLE, RAISE_DEAD_START, RAISE_DEAD_LOOP, RAISE_DEAD_END, IDLE];

    const float DeadRadius = 1.5f;
    const float StoneRadius = 2;

    public override string[] ClipNames => CLIP_NAMES;

    protected override void OnInit()
    {
        LoseBook();
        base.OnInit();
        shiftedState = ShiftedState.SHIFT_LUNAR;
        SetColours(0);
        PlayAnimationFromStart(IDLE);
    }

    protected override IEnumerator IntroCR()
    {
        yield return PlayAnimationCR(BOOKSLAM);
        Game.playerCanUseInput = true;
    }

    float ReadingTime => ClipTime(READING_START, READING_CAST, READING_END);

    protected override BossMove[] Moves =>
        [
            new("IDLE", busy: 0, _ => GoToRandomHomePosition(() => PlayAnimationFromStart(IDLE))),
            new("BOOKSLAM", busy: ClipTime(BOOKSLAM), _ => GoToPlayer(() => PlayAnim(BOOKSLAM, GoToIdleState))),
            new("SOUL_STEALER", busy: ClipTime(SOULSTEALER), _ => GoToPlayer(() => PlayAnim(SOULSTEALER, GoToIdleState))),
            new("SOUL_STEALER_CHAIN", busy: ClipTime(SOULSTEALER, IDLE, SOULSTEALER), _ =>
            {
                // The angry necromancer teleports instead of walking.
                GoToPlayer(() => PlaySequence([SOULSTEALER, IDLE, SOULSTEALER], GoToIdleState));
                StartCR(TeleportToDestinationCR());
            }),
            new("TELEPORT", busy: ClipTime(TELEPORT, TELEPORT_IN) + data.teleportParryTime, _ => StartCR(TeleportParryCR())),
            new("DOOM_SKULLS", busy: ReadingTime + data.skullCountMad * data.skullCastTime + data.skullFinishDelay, _ =>
                GoToHomePos(() => StartCR(CastDoomSkullsCR()))
            ),
            new("RAISE_DEAD", busy: ReadingTime + data.zombieCount * data.zombieSummonTime, _ => GoToHomePos(() => StartCR(SummonZombiesCR()))),
            new("TOMBSTONES", busy: ReadingTime + data.tombstoneDuration, _ => GoToHomePos(() => StartCR(SummonTombstonesCR()))),
            ShiftTo(ShiftedState.SHIFT_LUNAR),
            ShiftTo(ShiftedState.SHIFT_QUAKE),
            ShiftTo(ShiftedState.SHIFT_SPAWN),
            ShiftTo(ShiftedState.SHIFT_LIGHTNING),
            new("SPELL_ATTACK", busy: ClipTime(RAISE_DEAD_START, RAISE_DEAD_LOOP, RAISE_DEAD_END), _ => StartCR(CastCurrentShiftedStateCR())),
            new("SUMMON_BOOK", busy: ClipTime(RAISE_DEAD_START, RAISE_DEAD_LOOP, RAISE_DEAD_END), state => GoToHomePos(() => StartCR(SpawnBookInCR(state)))),
            new("DEATH", busy: 0, _ => StartCR(DeathSequenceCR())),
        ];

    /// <summary>Reads up the spell that the book and the necromancer use from now on.</summary>
    BossMove ShiftTo(ShiftedState spell) =>
        new(spell.ToString(), busy: ReadingTime + data.stateShiftingInteruptTime + ClipTime(READING_BOOK_CAST), _ =>
            GoToHomePos(() => StartCR(StateShiftCR(spell)))
        );

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence(PREVIEW_SEQUENCE);

    /// <summary>The hero may fall while the necromancer is away.</summary>
    protected override void EndedState(BossState state) => monster.ShowShadow(true);

    protected override string? WalkClip => WALK;

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        PlayAnimationFromStart(READING_LOOP);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        TickBook(dt);
    }

    protected override void Cleanup()
    {
        base.Cleanup();
        LoseBook();
    }

    void SetColours(int row)
    {
        monster.paletteRenderer.variation = row;
        monster.paletteRenderer.ApplyVariation();
    }

    [Message]
    public override void DoDamage() => StrikeAtShield();

    [Message]
    public void BookSlamDamage()
    {
        var place = monster.AttackPos.Vec2();
        Game.CreateGenEffectCirclePoof(place, data.paperPoof);
        Game.DamagePlayersInRadius(place, data.bookSlamRadius, monster, data.bookSlamDamage.GetGrowthClone(monster.level), onBlocked: OnPlayerBlocked);
    }

    IEnumerator TeleportParryCR()
    {
        yield return PlayAnimationCR(TELEPORT);
        var place = GetRandomHomePos();
        yield return VanishCR(data.teleportParryTime, place);
        yield return PlayAnimationCR(TELEPORT_IN);
        GoToIdleState();
    }

    /// <summary>Teleports to the target of a walk that has just begun. Code that waits for the end of the walk continues afterwards.</summary>
    IEnumerator TeleportToDestinationCR()
    {
        if (monster.PathEnd is { } place)
        {
            monster.StopPathing();
            yield return PlayAnimationCR(TELEPORT);
            yield return VanishCR(data.teleportMoveTime, place.Vec2());
            yield return PlayAnimationCR(TELEPORT_IN);
            monster.FinishPath();
        }
    }

    IEnumerator VanishCR(float time, Vector2 place)
    {
        _invincible = true;
        monster.ShowShadow(false);
        monster.spriteRenderer.Sprite = null;
        yield return Seconds(time);
        monster.Position = new Vector3(place, 0);
        monster.ShowShadow(true);
        _invincible = false;
    }

    IEnumerator CastDoomSkullsCR()
    {
        yield return PlayAnimationCR(READING_START);
        yield return PlayAnimationCR(READING_CAST);
        var (count, type) = IsMad
            ? (data.skullCountMad, EnemyProjectileType.NecromancerSkullSin)
            : (data.skullCountNormal, EnemyProjectileType.NecromancerSkull);
        for (; count > 0; count--)
        {
            Audio.PlaySound(SoundFXType.BossNagaSleep);
            Game.CreateEnemyProjectile(monster.Position.Vec2() + data.skullSpawnOffset, type, monster, GetDamageData(false), requireTarget: true);
            yield return Seconds(data.skullCastTime);
        }
        yield return PlayAnimationCR(READING_END);
        PlayAnimationFromStart(IDLE);
        yield return Seconds(data.skullFinishDelay);
        GoToIdleState();
    }

    IEnumerator SummonZombiesCR()
    {
        yield return PlayAnimationCR(READING_START);
        PlayAnimationFromStart(READING_CAST);
        for (var left = data.zombieCount; left > 0; left--)
        {
            Map.monsterSpawning?.SpawnMonsterInRadius(Game.Def.MonsterDefs.GetDefOfId(data.zombieId), monster.Position, DeadRadius, 1, false);
            yield return Seconds(data.zombieSummonTime);
        }
        yield return PlayAnimationCR(READING_END);
        GoToIdleState();
    }

    IEnumerator SummonTombstonesCR()
    {
        yield return PlayAnimationCR(READING_START);
        yield return PlayAnimationCR(READING_CAST);
        yield return StrikeColumnCR(
            new ColumnStrike(data.tombstoneCount, data.tombstoneDuration, data.quakeRadius, data.tombstoneDamageDelay, StoneRadius),
            place => Game.CreateGenEffect(place, GenEffectType.Tombstone, speedMultiplier: data.quakeAnimSpeed)
        );
        yield return PlayAnimationCR(READING_END);
        GoToIdleState();
    }

    IEnumerator DeathSequenceCR()
    {
        book?.Kill();
        book = null;
        return FallAndBurstCR(DEATH);
    }
}
