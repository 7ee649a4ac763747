namespace Emberway;

/// <summary>
/// Attacks with the book, steals souls, teleports, and casts spells: skulls, undead monsters, and rows of tombstones. At low health the necromancer
/// releases the book and casts stronger spells; a hit during the search for the page cancels them.
/// </summary>
public sealed partial class NecroBoss : BossHandler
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

    NecroData data = new();

    public override Type DataType => typeof(NecroData);

    public override string[] ClipNames => CLIP_NAMES;

    public override string[] StateNames =>
        [
            "IDLE",
            "BOOKSLAM",
            "SOUL_STEALER",
            "SOUL_STEALER_CHAIN",
            "TELEPORT",
            "DOOM_SKULLS",
            "RAISE_DEAD",
            "TOMBSTONES",
            "SHIFT_LUNAR",
            "SHIFT_QUAKE",
            "SHIFT_SPAWN",
            "SHIFT_LIGHTNING",
            "SPELL_ATTACK",
            "SUMMON_BOOK",
            "DEATH",
        ];

    protected override void OnInit()
    {
        LoseBook();
        base.OnInit();
        data = bossDef.additionalBossData as NecroData ?? new NecroData();
        shiftedState = ShiftedState.SHIFT_LUNAR;
        SetColours(0);
        PlayAnimationFromStart(IDLE);
    }

    protected override IEnumerator IntroCR()
    {
        yield return PlayAnimationCR(BOOKSLAM);
        Game.playerCanUseInput = true;
    }

    protected override void EnteredState(BossState state)
    {
        base.EnteredState(state);
        switch (state.name)
        {
            case "IDLE":
                GoToRandomHomePosition(() => PlayAnimationFromStart(IDLE));
                break;
            case "BOOKSLAM":
                GoToPlayer(() => PlayAnim(BOOKSLAM, GoToIdleState));
                break;
            case "SOUL_STEALER":
                GoToPlayer(() => PlayAnim(SOULSTEALER, GoToIdleState));
                break;
            case "SOUL_STEALER_CHAIN":
                // The angry necromancer teleports instead of walking.
                GoToPlayer(() => PlaySequence([SOULSTEALER, IDLE, SOULSTEALER], GoToIdleState));
                StartCR(TeleportToDestinationCR());
                break;
            case "TELEPORT":
                StartCR(TeleportParryCR());
                break;
            case "DOOM_SKULLS":
                GoToHomePos(() => StartCR(CastDoomSkullsCR()));
                break;
            case "RAISE_DEAD":
                GoToHomePos(() => StartCR(SummonZombiesCR()));
                break;
            case "TOMBSTONES":
                GoToHomePos(() => StartCR(SummonTombstonesCR()));
                break;
            case "SHIFT_LUNAR":
            case "SHIFT_QUAKE":
            case "SHIFT_SPAWN":
            case "SHIFT_LIGHTNING":
                GoToHomePos(() => StartCR(StateShiftCR(Enum.Parse<ShiftedState>(state.name))));
                break;
            case "SPELL_ATTACK":
                StartCR(CastCurrentShiftedStateCR());
                break;
            case "SUMMON_BOOK":
                GoToHomePos(() => StartCR(SpawnBookInCR(state)));
                break;
            case "DEATH":
                StartCR(DeathSequenceCR());
                break;
        }
    }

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
        Hero?.CleanupSuperAbility();
        CheerForKill();
        StopEverybody();
        yield return PlayAnimationCR(DEATH);
        yield return BurstAwayCR();
    }
}
