/*
 * Sets up the dragon and runs its moves on top of BossHandler. Each entry of Moves starts a clip
 * or a coroutine, and the message methods deal damage or create things while it runs. An attack
 * leaves its state through GoToIdleState, EndCurrentState or EndState. EnteredState calls
 * ClearShow before anything else, so a state starts with normal colours, no leftover effects and
 * all hit circles off. The circles are switched on only by the claw, the bite and the fall after a
 * won rally.
 */
namespace Emberway;

/// <summary>
/// The dragon at the end of the road. It never leaves its place, and can only be hit when it attacks with its claws and jaws. It breathes fire,
/// raises bones, calls imps, and shows its heart, which the hero can defeat with the heart's own fireballs.
/// </summary>
public sealed partial class ZaruBoss : BossHandler<ZaruData>
{
    /// <summary>
    /// These equal the positions of BIG_BOUNCE and CONDEMN in Moves, counted from 0. The heart and
    /// the spells compare stateId with them, so a change to the order of the moves must be matched
    /// here.
    /// </summary>
    public const int BIGBOUNCE_ID = 4;
    public const int CONDEMN_ID = 5;

    public const string IDLE = "zaru_dragon_idle";
    public const string FORWARD_TO_BACK = "zaru_dragon_forward_to_back";
    public const string BACK_TO_FORWARD = "zaru_dragon_back_to_forward";
    public const string BONE_PILLAR = "zaru_dragon_bone_pillar";
    public const string BONE_TUNNEL = "zaru_dragon_bone_tunnel";
    public const string CHARGE_FLAME_WAVE = "zaru_dragon_charge_flame_wave";
    public const string CHARGE_FLAME_WAVE_RIGHT = "zaru_dragon_charge_flame_wave_right";
    public const string CRUSH = "zaru_dragon_crush";
    public const string INFERNO_CHARGE = "zaru_dragon_dark_inferno_charge";
    public const string INFERNO_START = "zaru_dragon_dark_inferno_start";
    public const string INFERNO_LOOP = "zaru_dragon_dark_inferno_loop";
    public const string INFERNO_END = "zaru_dragon_dark_inferno_end";
    public const string FIREBALL = "zaru_dragon_fire_ball_rear";
    public const string FIREBALL_MULTI = "zaru_dragon_fire_ball_rear_multi";
    public const string BITE = "zaru_dragon_bite";
    public const string DEATH = "zaru_dragon_death";
    public const string CHARGE_CONDEMN = "zaru_dragon_charge_condemn";
    public const string CHARGE_CONDEMN_RIGHT = "zaru_dragon_charge_condemn_right";
    public const string SHOW_HEART = "zaru_dragon_show_heart";
    public const string BITE_FAST = "zaru_dragon_bite_fast";
    public const string FALL = "zaru_dragon_fall";

    /// <summary>The clip names, in the order of the boss's clips.</summary>
    public static readonly string[] CLIP_NAMES =
    [
        IDLE,
        FORWARD_TO_BACK,
        BACK_TO_FORWARD,
        BONE_PILLAR,
        BONE_TUNNEL,
        CHARGE_FLAME_WAVE,
        CHARGE_FLAME_WAVE_RIGHT,
        CRUSH,
        INFERNO_CHARGE,
        INFERNO_START,
        INFERNO_LOOP,
        INFERNO_END,
        FIREBALL,
        FIREBALL_MULTI,
        BITE,
        DEATH,
        CHARGE_CONDEMN,
        CHARGE_CONDEMN_RIGHT,
        SHOW_HEART,
        BITE_FAST,
        FALL,
    ];

    static readonly string[] PREVIEW_SEQUENCE = [IDLE, FORWARD_TO_BACK, BACK_TO_FORWARD, IDLE, BONE_PILLAR, IDLE, CRUSH];

    /// <summary>
    /// The three hit circles are set in OnInit and must not be used before it.
    /// </summary>
    CircleCollisionObj leftArmCollider = null!;
    CircleCollisionObj rightArmCollider = null!;
    CircleCollisionObj faceCollider = null!;
    Living<GenEffect> chargeEffect;

    public override string[] ClipNames => CLIP_NAMES;

    protected override float MadBelow => HALF_HP_RATIO;

    /// <summary>
    /// Follows the flip of the clip now playing, so claw, mouth and hit circle agree on the side.
    /// </summary>
    bool IsMirrored => monster.orvAnimator.flipX;

    Vector2 MouthAhead => monster.Position.Vec2() + data.fireballSpawnOffsetC;

    Vector2 MouthAside => monster.Position.Vec2() + Mirrored(data.fireballSpawnOffsetR);

    /// <summary>
    /// Turns an offset for the right side into one for the left when flipped: (2, -1) becomes (-2,
    /// -1).
    /// </summary>
    Vector2 Mirrored(Vector2 offset) => IsMirrored ? offset with { X = -offset.X } : offset;

    protected override void OnInit()
    {
        base.OnInit();
        leftArmCollider = Circle(data.crushDamageRadius, data.crushDamageOffset with { X = -data.crushDamageOffset.X });
        rightArmCollider = Circle(data.crushDamageRadius, data.crushDamageOffset);
        faceCollider = Circle(data.biteDamageRadius, data.biteDamageOffset);
        // Replaces whatever circles the monster had, so that only the arms and the face remain to
        // be hit.
        monster.hitCircles.circleColliders.Clear();
        monster.hitCircles.circleColliders.AddRange([leftArmCollider, rightArmCollider, faceCollider]);
        // All circles start off; an attack has to open them.
        DisableColliders();
        PlayAnimationFromStart(IDLE);
    }

    CircleCollisionObj Circle(float radius, Vector2 offset) => new(radius, monster.Position.Vec2() + offset, null, monster.Transform, offset);

    void DisableColliders() => monster.hitCircles.SetCircleStatus(false);

    protected override IEnumerator IntroCR()
    {
        yield return PlaySequence([FORWARD_TO_BACK, BACK_TO_FORWARD, IDLE]);
        yield return TalkCR(bossDef.introDialogue);
        // Input is turned on only once the introduction and its dialogue are over.
        Game.playerCanUseInput = true;
    }

    /// <summary>The longest time in seconds from the heart to the hero and back.</summary>
    const float LongestExchange = 2.5f;

    const float ArenaHeight = 9;

    /// <summary>
    /// An estimate for the move list. At a speed of 6 and a wait of 2 it gives 9 / 6 + 2 = 3.5
    /// seconds. The turn towards a lane doesn't lengthen it, since the bones keep their full
    /// downward speed. The lower limit of 0.1 prevents a division by zero.
    /// </summary>
    float TunnelTime => ArenaHeight / MathF.Max(data.boneTunnelSpawnSpeed, 0.1f) + data.boneTunnelFinishedCastWait;

    /// <summary>
    /// Each busy time adds up the clips and waits of its move, so a new wait in a coroutine belongs
    /// here too. With the default data BIG_BOUNCE takes 1.5 + 3 * 2.5 + 3 + 1.2 = 13.2 seconds plus
    /// its clip. That move has no callback at the end of its clip because EndRally ends it, and
    /// BONE_TUNNEL only goes back to the idle clip while BoneTunnelCR runs on and ends the state.
    /// </summary>
    protected override BossMove[] Moves =>
        [
            new("IDLE", busy: 0, _ => PlayAnimationFromStart(IDLE)),
            new("CRUSH", busy: ClipTime(CRUSH), _ => PlayAnim(CRUSH, GoToIdleState, Utils.Random.Bool())),
            new("CHOMP", busy: ClipTime(BITE), _ => PlayAnim(IsMad ? BITE_FAST : BITE, EndCurrentState)),
            new("FIREBALL", busy: ClipTime(FIREBALL_MULTI), _ => PlayAnim(IsMad ? FIREBALL_MULTI : FIREBALL, GoToIdleState, Utils.Random.Bool())),
            new(
                "BIG_BOUNCE",
                busy: ClipTime(SHOW_HEART) + data.heartChargeTime + data.reflectionCount * LongestExchange + data.heartVulnerableTime + data.heartReviveTime,
                _ => PlayAnim(SHOW_HEART)
            ),
            new("CONDEMN", busy: ClipTime(CHARGE_CONDEMN, FIREBALL, FIREBALL) + 2 * data.condemnShootWait + data.condemnEndWait, _ => StartCR(CondemnCR())),
            new("SPAWN", busy: ClipTime(SHOW_HEART) + data.spawnCount * data.spawnDelay + data.spawnWaitTime, state => StartCR(SpawnDudesCR(state))),
            new("BONE_PILLAR", busy: 3 * ClipTime(BONE_PILLAR), _ => PlaySequence([BONE_PILLAR, BONE_PILLAR, BONE_PILLAR], GoToIdleState)),
            new("BONE_TUNNEL", busy: ClipTime(BONE_TUNNEL) + TunnelTime, _ => PlayAnim(BONE_TUNNEL, () => PlayAnimationFromStart(IDLE))),
            new("FLAME_WAVE", busy: ClipTime(CHARGE_FLAME_WAVE, CHARGE_FLAME_WAVE_RIGHT), _ => StartCR(FlameWavesCR())),
            new("DARK_INFERNO", busy: ClipTime(INFERNO_CHARGE, INFERNO_START, INFERNO_LOOP, INFERNO_END) + data.infernoShootTime, _ =>
                StartCR(DarkInfernoCR())
            ),
            new("DEATH", busy: 0, _ => StartCR(DeathSequenceCR())),
        ];

    protected override void EnteredState(BossState state)
    {
        // Clearing comes before the base call, so that it can't remove anything the new state
        // shows or opens.
        ClearShow();
        base.EnteredState(state);
    }

    /// <summary>Removes the effects that the last state has shown.</summary>
    void ClearShow()
    {
        // A fall can be cut short while the dragon is still stone, so the colours are reset as
        // well.
        SetColours(0);
        GenEffect.IfNotNullKill(ref chargeEffect);
        GenEffect.IfNotNullKill(ref heartEffect);
        GenEffect.IfNotNullKill(ref chargeInfernoFX);
        GenEffect.IfNotNullKill(ref middleInferno1);
        GenEffect.IfNotNullKill(ref middleInferno2);
        DisableColliders();
    }

    /// <summary>
    /// Row 0 is the normal look; FallCR goes through 1 and 2 to 3 for stone, and back. Setting the
    /// variation is followed by applying it.
    /// </summary>
    void SetColours(int row)
    {
        monster.paletteRenderer.variation = row;
        monster.paletteRenderer.ApplyVariation();
    }

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence(PREVIEW_SEQUENCE);

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        // The hero can die in the middle of a spell, so its effects and open circles are cleared
        // here without waiting for the next state.
        ClearShow();
        PlayAnimationFromStart(IDLE);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        // Runs every tick in every state, and does nothing while there is no heart.
        FeelHeart();
    }

    /// <summary>The claw is now on the ground, where it deals damage and can be hit.</summary>
    [Message]
    public void DoCrushDamage()
    {
        // Opens only the arm that has struck: the left one when the clip is mirrored, otherwise
        // the right. It stays open until ClearShow.
        leftArmCollider.enabled = IsMirrored;
        rightArmCollider.enabled = !IsMirrored;
        var place = monster.Position.Vec2() + Mirrored(data.crushDamageOffset);
        if (Hero is { } shaken)
            Game.CreateGenEffect(shaken.CenterPos, GenEffectType.GroundShockwave);
        Game.DamagePlayersInRadius(place, data.crushDamageRadius, monster, GetDamageData(false));
        CameraController.LargeScreenShake();
        Game.CreateLargeDustParticles(3, place, place + Vector2.UnitY, 0.5f);
        Game.CreateRandomPebble(new Vector3(place, 0), 3);
        // The hero is read again here because the damage above came in between.
        if (Hero is not { } hero)
            return;
        // The ground shakes, so a hero who doesn't block is stunned wherever the claw has landed.
        if (hero.isBlocking)
        {
            Game.BlockedLabel();
            return;
        }
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.Stun, monster, 1));
        Audio.PlaySound(SoundFXType.BossStunned);
    }

    [Message]
    public void DoChompDamage()
    {
        // Biting exposes the face: the circle that weapons can hit has the same centre offset and
        // radius as the bite, and stays on until ClearShow.
        faceCollider.enabled = true;
        Game.DamagePlayersInRadius(monster.Position.Vec2() + data.biteDamageOffset, data.biteDamageRadius, monster, GetDamageData(false));
    }

    /// <summary>
    /// The steps wait for one another: the death clip, then the last words, then the cheer, and
    /// only then does the dragon burst. The hero may be missing, so the super ability is cleaned up
    /// only if there is one.
    /// </summary>
    IEnumerator DeathSequenceCR()
    {
        StopEverybody();
        Hero?.CleanupSuperAbility();
        CryOut();
        Audio.PlaySound(SoundFXType.BossZaruDragonRoar);
        yield return PlayAnimationCR(DEATH);
        yield return TalkCR(bossDef.deathDialogue);
        CheerForKill();
        yield return BurstAwayCR();
    }
}
