namespace Emberway;

/// <summary>
/// The mother of snakes. It glides home for its spells and follows the hero for its attacks. It puts the hero to sleep, poisons, drops eggs, makes
/// snakes burst out of the ground, petrifies lanes, and dashes from side to side. Blocking the dash stuns it.
/// </summary>
public sealed partial class NagaBoss : BossHandler<NagaData>
{
    public const int STUNNED_ID = 1;
    public const int MELEE_ID = 2;
    public const int OFFSET_STRIKE_ID = 6;

    public const string IDLE = "naga_idle";
    public const string DEATH = "naga_death";
    public const string LAUGH = "naga_laugh";
    public const string STUNNED = "naga_stun";
    public const string SLEEP_START = "naga_sleep_start";
    public const string DASH = "naga_dash";
    public const string ATTACK = "naga_attack";
    public const string OFFSET_ATTACK = "naga_offset_attack";
    public const string PETRIFY = "naga_petrify";
    public const string POISON_STRIKE = "naga_poison_strike";
    public const string SNAKE_ATTACK = "naga_snake_attack";
    public const string SNAKE_SUMMON = "naga_snake_summon";
    public const string SLITHER = "naga_snake_slither";
    public const string INTRO_IDLE = "naga_intro_idle";
    public const string INTRO_APPEAR = "naga_intro_appear";
    public const string SLEEP_LOOP = "naga_sleep_loop";
    public const string SLEEP_END = "naga_sleep_end";
    public const string DASH_ATTACK = "naga_dash_attack";

    /// <summary>The clip names, in the order of the boss's clips.</summary>
    public static readonly string[] CLIP_NAMES =
    [
        IDLE,
        DEATH,
        LAUGH,
        STUNNED,
        SLEEP_START,
        DASH,
        ATTACK,
        OFFSET_ATTACK,
        PETRIFY,
        POISON_STRIKE,
        SNAKE_ATTACK,
        SNAKE_SUMMON,
        SLITHER,
        INTRO_IDLE,
        INTRO_APPEAR,
        SLEEP_LOOP,
        SLEEP_END,
        DASH_ATTACK,
    ];

    static readonly string[] PREVIEW_SEQUENCE = [IDLE, ATTACK, IDLE, SNAKE_SUMMON, POISON_STRIKE, IDLE, SNAKE_SUMMON, LAUGH];

    /// <summary>True while the naga dashes instead of gliding, which raises dust.</summary>
    bool dashing;
    DamageData finalPetrifyDamage = new();
    DamageData finalSpikeDamage = new();
    Living<GenEffect> petrifySection;

    public override string[] ClipNames => CLIP_NAMES;

    protected override void OnInit()
    {
        base.OnInit();
        turrets.Clear();
        dashing = false;
        (finalPetrifyDamage, finalSpikeDamage) = (data.petrifyDamage.GetGrowthClone(monster.level), data.spikeDamage.GetGrowthClone(monster.level));
        PlayAnimationFromStart(INTRO_IDLE);
    }

    protected override IEnumerator IntroCR()
    {
        yield return PlayAnimationCR(INTRO_APPEAR);
        PlayAnimationFromStart(IDLE);
        Game.playerCanUseInput = true;
    }

    protected override BossMove[] Moves =>
        [
            new("IDLE", busy: 0, _ => GoToRandomHomePosition(() => PlayAnimationFromStart(IDLE))),
            new("STUNNED", busy: 0, _ => StunBoss(STUNNED, GoToIdleState)),
            new("BASIC_MELEE", busy: ClipTime(ATTACK), _ => GoToPlayer(() => PlayAnim(ATTACK, GoToIdleState))),
            new("PARRY", busy: ClipTime(ATTACK), _ => PlayAnim(ATTACK, GoToIdleState)),
            new("LAUGH", busy: 0, _ => PlayAnimationFromStart(LAUGH)),
            new("MULTI_STRIKE", busy: 3 * (ClipTime(ATTACK) + data.multiStrikeWait), _ =>
            {
                dashing = true;
                GoToPlayer(() => StartCR(MultiStrikeCR()));
            }),
            new("POISON_STRIKE", busy: ClipTime(POISON_STRIKE), _ => GoToHomePos(() => PlayAnim(POISON_STRIKE, GoToMeleeState))),
            new("SLEEP", busy: ClipTime(SLEEP_START) + data.sleepCastTime + bossDef.bossPhases.Length * data.sleepWaitTime + data.sleepLaughWait, _ =>
                GoToHomePos(() => StartCR(SleepCR()))
            ),
            new("SUMMON_SNAKES", busy: data.summonSnakesCastTime + data.afterSummonWait, _ => GoToHomePos(() => StartCR(SummonSnakesCR()))),
            new("SPIKE_ATTACK", busy: ClipTime(SNAKE_ATTACK) + data.spikeStrikeCastTime, _ => GoToHomePos(() => StartCR(SpikeStrikeCR()))),
            new("SNAKE_TURRETS", busy: data.snakeTurretCastTime + TurretRest, _ =>
            {
                if (turrets.Count > 0)
                    EndCurrentState();
                else
                    GoToHomePos(() => StartCR(SnakeTurretsCR()));
            }),
            new("OFFSET_STRIKE", busy: data.offsetAttackDelay + ClipTime(DASH_ATTACK), _ => GoToHomePos(() => StartCR(OffsetStrikeCR()))),
            new("PETRIFY", busy: ClipTime(PETRIFY), _ => StartCR(PetrifyCR())),
            new("DEATH", busy: 0, _ => StartCR(DeathSequenceCR())),
        ];

    protected override void EnteredState(BossState state)
    {
        GenEffect.IfNotNullKill(ref petrifySection);
        dashing = false;
        base.EnteredState(state);
    }

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence(PREVIEW_SEQUENCE);

    public void GoToMeleeState() => SetStateToSpecific(MELEE_ID, forced: true);

    protected override string? WalkClip => dashing ? DASH : SLITHER;

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        GenEffect.IfNotNullKill(ref petrifySection);
        PlayAnimationFromStart(LAUGH);
        (_invincible, dashing) = (true, false);
    }

    /// <summary>Only a blocked dash stuns the naga.</summary>
    public override void OnPlayerBlocked()
    {
        if (currentState is not (null or { stateId: OFFSET_STRIKE_ID }))
            return;
        CameraController.TinyScreenShake();
        SetStateToSpecific(STUNNED_ID);
    }

    [Message]
    public override void DoDamage() => StrikeAtShield();

    [Message]
    public void DoDashDamage()
    {
        var damage = GetDamageData(false);
        damage.amount *= data.zigzagDamageModifier;
        Game.DamagePlayersInRadius(monster.Position.Vec2() + data.zigzagPosition, data.zigzagRadius, monster, damage, onBlocked: OnPlayerBlocked);
    }

    IEnumerator MultiStrikeCR()
    {
        for (var blow = 0; blow < 3; blow++)
        {
            yield return PlayAnimationCR(ATTACK, flipOnX: blow == 1);
            PlayAnimationFromStart(LAUGH);
            yield return Seconds(data.multiStrikeWait);
        }
        dashing = false;
        GoToIdleState();
    }

    /// <summary>Dashes to one side, to the other, and down at the hero.</summary>
    IEnumerator OffsetStrikeCR()
    {
        Game.player.GetPlayerLanePositions(out var left, out var center, out var right);
        var end = center + new Vector3(0, 0.5f, 0);
        var (top, step) = (monster.Position.Y, MathF.Abs(monster.Position.Y - end.Y) / 3);
        float[] sides = [left.X - data.offsetExtendX, right.X + data.offsetExtendX];
        if (Utils.Random.Bool())
            Array.Reverse(sides);
        dashing = true;
        monster.SetMoveSpeedModifier(data.speedModifier);
        StartFightCR(DustEmitDashCR());
        foreach (var corner in (Vector3[])[new(sides[0], top - step, 0), new(sides[1], top - 2 * step, 0), end])
        {
            CameraController.TinyScreenShake();
            yield return GoToPosCR(corner, false);
        }
        dashing = false;
        yield return Seconds(data.offsetAttackDelay);
        yield return PlayAnimationCR(DASH_ATTACK);
        GoToIdleState();
    }

    IEnumerator DustEmitDashCR()
    {
        for (var time = 0f; dashing; )
        {
            if (Game.NotPaused())
                time += Game.dt;
            if (time >= data.dustEmitTime)
            {
                time = 0;
                var place = monster.Position.Vec2();
                Game.CreateLargeDustParticles(1, place, place - Vector2.UnitY, 0.5f);
            }
            yield return null;
        }
    }

    IEnumerator DeathSequenceCR()
    {
        Hero?.CleanupSuperAbility();
        CheerForKill();
        StopEverybody();
        yield return PlayAnimationCR(DEATH);
        yield return Seconds(0.4f);
        monster.orvAnimator.Stop();
        Game.playerCanUseInput = true;
        yield return null;
        EndFight();
    }
}
