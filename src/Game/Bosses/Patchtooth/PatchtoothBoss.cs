/*
 * Defines the moves of one boss and the coroutines behind the longer ones. Moves ties each state
 * name to an action: walking comes first where needed, then a clip or coroutine, whose end usually
 * picks the next state. Leaps, pillars and death run over many frames and can be overtaken by
 * another state, so they compare states before moving on or clear up through StandOnGround. Blows
 * and thrown axes enter through the [Message] methods rather than through the moves.
 */
namespace Emberway;

/// <summary>
/// A huge goblin with a single tooth. It attacks with its axe or throws it; when wounded, it also leaps at the hero, and finally it makes fire burst
/// out of the ground.
/// </summary>
public sealed class PatchtoothBoss : BossHandler<PatchtoothBossData>
{
    /// <summary>
    /// These are state numbers for SetStateToSpecific, not indexes: they reach 66, while Moves has
    /// ten entries.
    /// </summary>
    public const int IDLE_ID = 0;
    public const int LAUGH_ID = 35;
    public const int STUNNED_ID = 36;
    public const int IDLESPOT_ID = 66;

    public const string IDLE = "goblin_onetooth_idle";
    public const string WALK = "goblin_onetooth_walk";
    public const string AXE_SWIPE = "goblin_onetooth_attack";
    public const string CHARGED_ATTACK = "goblin_onetooth_special";
    public const string RANGED_ATTACK = "goblin_onetooth_rangedattack";
    public const string JUMP_START = "goblin_onetooth_jump_start";
    public const string JUMP_LOOP = "goblin_onetooth_jump_loop";
    public const string JUMP_END = "goblin_onetooth_jump_end";
    public const string PILLAR_ATTACK = "goblin_onetooth_pillars";

    /// <summary>The clip names, in the order of the boss's clips.</summary>
    public static readonly string[] CLIP_NAMES = [IDLE, WALK, AXE_SWIPE, CHARGED_ATTACK, RANGED_ATTACK, JUMP_START, JUMP_LOOP, JUMP_END, PILLAR_ATTACK];

    /// <summary>The rows of Patchtooth's palette.</summary>
    const int Calm = 0;
    const int Glowing = 1;
    const int InTheAir = 2;

    const int PillarColours = 2;
    const float PillarHitRadius = 2;
    const float LandingRadius = 1;
    const float BurstRadius = 1.2f;

    public override string[] ClipNames => CLIP_NAMES;

    protected override IEnumerator IntroCR()
    {
        Boast();
        yield return Seconds(0.4f);
        PlayAnimationFromStart(IDLE);
        Game.playerCanUseInput = true;
    }

    /// <summary>
    /// The list is built anew at each read, from the current data. busy leaves out the walk before
    /// an attack: AXE_SWIPE counts its clip alone, and JUMP_ATTACK with the default timings gives
    /// 0.3 + 1 + 0.2 = 1.5 seconds.
    /// </summary>
    protected override BossMove[] Moves =>
        [
            new("IDLE", busy: 0, _ => GoToRandomHomePosition(() => PlayAnimationFromStart(IDLE))),
            new("IDLESPOT", busy: 0, _ => PlayAnimationFromStart(IDLE)),
            new("STUNNED", busy: 0, _ => StunBoss(JUMP_END, GoToIdleState)),
            new("LAUGH", busy: 0, _ => Boast()),
            new("DEATH", busy: 0, _ => DeathSequence()),
            new("AXE_SWIPE", busy: ClipTime(AXE_SWIPE), _ => GoToPlayer(() => PlayAnim(AXE_SWIPE, GoToIdleState))),
            new("CHARGED_ATTACK", busy: ClipTime(CHARGED_ATTACK), _ => GoToPlayer(() => PlayAnim(CHARGED_ATTACK, GoToIdleState))),
            new("THROW_AXES", busy: ClipTime(RANGED_ATTACK), _ => GoToRandomHomePosition(() => PlayAnim(RANGED_ATTACK, GoToLaughState))),
            new("CHARGED_PILLARS", busy: ClipTime(PILLAR_ATTACK) + data.pillarDuration, state => GoToHomePos(() => StartCR(ChargedPillarsCR(state)))),
            new("JUMP_ATTACK", busy: data.targetedButtSlamDelay + data.targetedButtSlamDuration + data.targetedButtSlamIdle, _ => JumpPlayerSpot()),
        ];

    /// <summary>
    /// Runs whichever state has ended, so a leap or pillar attack that was cut short leaves no
    /// colours behind.
    /// </summary>
    protected override void EndedState(BossState state) => StandOnGround();

    /// <summary>Raises both arms, as in the middle of a leap.</summary>
    void Boast()
    {
        PlayAnimationFromStart(JUMP_LOOP);
        Audio.PlaySound(bossDef.call);
    }

    protected override int StateAfterBlock => STUNNED_ID;

    /// <summary>Blocking the boss's strongest hit stuns the boss.</summary>
    [Message]
    public override void DoDamage()
    {
        // With no current state the comparison is false and the base method deals the damage.
        if (currentState?.name == "CHARGED_ATTACK")
            StrikeAtShield();
        else
            base.DoDamage();
    }

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence([IDLE, WALK, AXE_SWIPE, IDLE, RANGED_ATTACK, IDLE, CHARGED_ATTACK]);

    public void GoToLaughState() => SetStateToSpecific(LAUGH_ID);

    public void StandIdleState() => SetStateToSpecific(IDLESPOT_ID);

    protected override string? WalkClip => WALK;

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        PlayAnimationFromStart(IDLE);
    }

    protected override void OnPlayerRevive()
    {
        SetStateToSpecific(IDLE_ID);
    }

    [Message]
    public void BossProjectile() => Game.CreateEnemyProjectile(monster.BodyPos.Vec2(), monster, EnemyProjectileType.PatchtoothAxe);

    /// <summary>Patchtooth stamps, and a row of fire pillars bursts out of the ground in the hero's column.</summary>
    IEnumerator ChargedPillarsCR(BossState state)
    {
        monster.paletteRenderer.SetPalette(monsterDef.paletteSprite, Glowing);
        yield return PlayAnimationCR(PILLAR_ATTACK);
        Audio.PlaySound(SoundFXType.BattleEffectRagnarok);
        // Timing, reach and damage delay travel in strike; the callback below only draws a pillar.
        var strike = new ColumnStrike(data.pillarCount, data.pillarDuration, data.pillarRadius, data.pillarDamageDelay, PillarHitRadius);
        yield return StrikeColumnCR(strike, place =>
            Game.CreateGenEffect(place, GenEffectType.LavaGeyser, PillarColours, speedMultiplier: data.pillarAnimSpeed)
        );
        SetColours(Calm);
        // The strike takes time, and the state may have changed meanwhile. Without this test a
        // late finish would throw the new state back to idle.
        if (currentState == state)
            GoToIdleState();
    }

    /// <summary>
    /// The state is captured at the start, so the routine can tell at its end whether it is still
    /// in force.
    /// </summary>
    public void JumpPlayerSpot() => StartCR(JumpPlayerSpotCR(currentState));

    /// <summary>Patchtooth crouches, leaps into the air, and lands where the hero stood.</summary>
    IEnumerator JumpPlayerSpotCR(BossState? state)
    {
        PlayAnimationFromStart(JUMP_START);
        Audio.PlaySound(SoundFXType.BossPatchToothCharge);
        yield return Seconds(data.targetedButtSlamDelay);
        SetColours(InTheAir);
        PlayAnimationFromStart(JUMP_LOOP);
        var goingDown = false;
        var leap = new Leap(data.targetedButtSlamDuration, data.gotoCryPosCurve, data.cryScaleCurve, data.maxAirScale, data.shadowOffset);
        // The goal is worked out once, after the crouch, and not corrected in flight.
        yield return LeapCR(monster.Position.Vec2(), PlayerGoToPos().Vec2() + data.buttSlamOffset, leap, part =>
        {
            // JUMP_END may start only once, however often part is reported: with downwardsPercent
            // 0.75 and a flight of 1 second, at about 0.75 seconds.
            if (goingDown || part < data.downwardsPercent)
                return;
            goingDown = true;
            PlayAnimationFromStart(JUMP_END);
        });
        StandOnGround();
        CameraController.LargeScreenShake();
        ShowLanding();
        Game.DamagePlayersInRadius(monster.Position.Vec2(), LandingRadius, monster, GetDamageData(false));
        yield return Seconds(data.targetedButtSlamIdle);
        // IDLESPOT plays its idle clip on the spot, whereas IDLE would first walk to a home
        // position.
        if (currentState == state)
            StandIdleState();
    }

    /// <summary>
    /// Called for each ended state, so it must also do no harm when no leap is under way.
    /// </summary>
    void StandOnGround()
    {
        SetColours(Calm);
        EndLeap();
    }

    void SetColours(int row)
    {
        // The row has to be set before ApplyVariation, which takes no argument.
        monster.paletteRenderer.variation = row;
        monster.paletteRenderer.ApplyVariation();
    }

    public void DeathSequence()
    {
        HoldClicksBack();
        StartCR(DeathSequenceCR());
    }

    /// <summary>Patchtooth staggers to the middle of the screen, swells and explodes.</summary>
    IEnumerator DeathSequenceCR()
    {
        // Death may interrupt a leap; colours and leap are ended before he walks off.
        StandOnGround();
        StopEverybody();
        PlayAnimationFromStart(WALK);
        yield return GoToPosCR(CameraController.worldBounds.Center, true);
        Audio.PlaySound(SoundFXType.BossPatchToothDie);
        yield return PlayAnimationCR(JUMP_START);
        PlayAnimationFromStart(JUMP_LOOP);
        // JUMP_LOOP is held for deathCharge, 1.5 seconds by default, before the cry and the burst.
        yield return Seconds(data.deathCharge);
        CryOut();
        CheerForKill();
        yield return BurstAwayCR(BurstRadius);
    }
}
