namespace Emberway;

/// <summary>
/// A mountain of a goblin with one tooth. He walks up and swings his axe, or throws it; wounded he also leaps at the hero, and at last he lets
/// the ground burst open.
/// </summary>
public sealed class PatchtoothBoss : BossHandler
{
    public const int IDLE_ID = 0;
    public const int LAUGH_ID = 35;
    public const int IDLESPOT_ID = 66;
    public const int DEATH_ID = 99;

    public const string IDLE = "goblin_onetooth_idle";
    public const string WALK = "goblin_onetooth_walk";
    public const string AXE_SWIPE = "goblin_onetooth_attack";
    public const string CHARGED_ATTACK = "goblin_onetooth_special";
    public const string RANGED_ATTACK = "goblin_onetooth_rangedattack";
    public const string JUMP_START = "goblin_onetooth_jump_start";
    public const string JUMP_LOOP = "goblin_onetooth_jump_loop";
    public const string JUMP_END = "goblin_onetooth_jump_end";
    public const string PILLAR_ATTACK = "goblin_onetooth_pillars";

    /// <summary>In the order of his clips.</summary>
    public static readonly string[] CLIP_NAMES = [IDLE, WALK, AXE_SWIPE, CHARGED_ATTACK, RANGED_ATTACK, JUMP_START, JUMP_LOOP, JUMP_END, PILLAR_ATTACK];

    /// <summary>The rows of his palette.</summary>
    const int Calm = 0;
    const int Glowing = 1;
    const int InTheAir = 2;

    PatchtoothBossData data = new();

    public override Type DataType => typeof(PatchtoothBossData);

    public override string[] ClipNames => CLIP_NAMES;

    protected override void OnInit()
    {
        base.OnInit();
        data = bossDef.additionalBossData as PatchtoothBossData ?? new PatchtoothBossData();
    }

    protected override IEnumerator IntroCR()
    {
        yield return Seconds(0.4f);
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
            case "IDLESPOT":
                PlayAnimationFromStart(IDLE);
                break;
            case "AXE_SWIPE":
                GoToPlayer(() => PlayAnim(AXE_SWIPE, GoToIdleState));
                break;
            case "CHARGED_ATTACK":
                GoToPlayer(() => PlayAnim(CHARGED_ATTACK, GoToIdleState));
                break;
            case "THROW_AXES":
                GoToRandomHomePosition(() => PlayAnim(RANGED_ATTACK, GoToIdleState));
                break;
            case "CHARGED_PILLARS":
                GoToHomePos(() => StartCR(ChargedPillarsCR(state)));
                break;
            case "JUMP_ATTACK":
                JumpPlayerSpot();
                break;
            case "DEATH":
                DeathSequence();
                break;
        }
    }

    protected override void EndedState(BossState state) => StandOnGround();

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence([IDLE, WALK, AXE_SWIPE, IDLE, RANGED_ATTACK, IDLE, CHARGED_ATTACK]);

    public void GoToIdleState() => SetStateToSpecific(IDLE_ID);

    public void GoToLaughState() => SetStateToSpecific(LAUGH_ID);

    public void StandIdleState() => SetStateToSpecific(IDLESPOT_ID);

    protected override void OnPathStarted()
    {
        if (!died)
            PlayAnimationFromStart(WALK);
    }

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        PlayAnimationFromStart(IDLE);
    }

    protected override void OnPlayerRevive()
    {
        base.OnPlayerRevive();
        SetStateToSpecific(IDLE_ID);
    }

    /// <summary>His axe has come to the moment at which it hits.</summary>
    [Message]
    public void DoDamage() => Game.DamagePlayersInRadius(monster.AttackPos.Vec2(), monsterDef.offsets.attackRadius, monster, GetDamageData(false));

    [Message]
    public void BossProjectile() => Game.CreateEnemyProjectile(monster.BodyPos.Vec2(), monster, EnemyProjectileType.PatchtoothAxe);

    void SetColours(int row)
    {
        monster.paletteRenderer.variation = row;
        monster.paletteRenderer.ApplyVariation();
    }

    // He staggers to the middle of the picture, swells and bursts.

    const float BurstTime = 4;
    const float BurstPause = 0.2f;
    const float BurstRadius = 1.2f;

    protected override void OnDeath(Monster fallen) => EnterDeathState(DEATH_ID);

    public void DeathSequence()
    {
        HoldClicksBack();
        StartCR(DeathSequenceCR());
    }

    IEnumerator DeathSequenceCR()
    {
        StandOnGround();
        Game.playerCanUseInput = false;
        ActorFactory.KillAllActiveMonsters(other => other != monster && other.IsAlive());
        PlayAnimationFromStart(WALK);
        yield return GoToPosCR(CameraController.worldBounds.Center, true);
        Audio.PlaySound(SoundFXType.BossPatchToothDie);
        yield return PlayAnimationCR(JUMP_START);
        PlayAnimationFromStart(JUMP_LOOP);
        yield return Seconds(data.deathCharge);
        Audio.PlaySound(SoundFXType.BossDeath);
        Game.player.PlayAnimForTime(Game.Def.bossKillPlayerCheerTime, Player.ANIM_CHEER, null);
        monster.PlayPaletteAnim(Game.Def.animPaletteDefs.redYellowAnim, -1);
        yield return Seconds(0.2f);
        StartFightCR(
            Game.SpawnGeneffectsInRadiusCR(
                GenEffectType.PerkExplosion,
                monster.BodyPos.Vec2(),
                BurstRadius,
                BurstTime,
                BurstPause,
                BurstPause,
                CameraController.MediumScreenShake
            )
        );
        yield return Seconds(0.4f);
        monster.ShowShadow(false);
        yield return Utils.TweenRoutines.Fade(monster.spriteRenderer, 1, 0, BurstTime);
        monster.orvAnimator.Stop();
        monster.spriteRenderer.Sprite = null;
        Game.playerCanUseInput = true;
        EndFight();
    }

    // He crouches, leaps into the air, and comes down where the hero stood.

    const float LandingRadius = 1;
    const int OverEverybody = 1000;

    static readonly Vector2 dustDepth = new(0, 1);

    /// <summary>On the ground while he is in the air.</summary>
    Living<GenEffect> shadow;

    public void JumpPlayerSpot() => StartCR(JumpPlayerSpotCR(currentState));

    IEnumerator JumpPlayerSpotCR(BossState? state)
    {
        PlayAnimationFromStart(JUMP_START);
        Audio.PlaySound(SoundFXType.BossPatchToothCharge);
        yield return Seconds(data.targetedButtSlamDelay);
        yield return FlyCR(monster.Position.Vec2(), PlayerGoToPos().Vec2() + data.buttSlamOffset);
        Land();
        yield return Seconds(data.targetedButtSlamIdle);
        if (currentState == state)
            EndCurrentState();
    }

    IEnumerator FlyCR(Vector2 from, Vector2 to)
    {
        SetColours(InTheAir);
        PlayAnimationFromStart(JUMP_LOOP);
        monster.ShowShadow(false);
        shadow = Game.CreateGenEffect(from, GenEffectType.LargeShadow);
        var goingDown = false;
        for (var time = 0f; time < data.targetedButtSlamDuration; )
        {
            if (Game.NotPaused())
            {
                time += Game.dt;
                var part = Math.Clamp(time / data.targetedButtSlamDuration, 0, 1);
                Fly(Vector2.Lerp(from, to, Along(data.gotoCryPosCurve, part)), Along(data.cryScaleCurve, part));
                if (!goingDown && part >= data.downwardsPercent)
                {
                    goingDown = true;
                    PlayAnimationFromStart(JUMP_END);
                }
            }
            yield return null;
        }
    }

    static float Along(Curve? curve, float part) => curve is { Length: > 0 } ? curve.Evaluate(part) : part;

    void Fly(Vector2 place, float height)
    {
        monster.Position = new Vector3(place, 0);
        monster.spriteRenderer.SortingOrder += OverEverybody;
        SetSize(1 + height * data.maxAirScale);
        if (shadow.Value is not { } below)
            return;
        below.Transform.Position = new Vector3(place + data.shadowOffset, 0);
        below.Transform.LocalScale = new Vector3(new Vector2(1 - height * data.maxAirScale), 1);
    }

    void SetSize(float size) => monster.Transform.LocalScale = new Vector3(size, size, 1);

    void Land()
    {
        StandOnGround();
        CameraController.LargeScreenShake();
        var body = monster.BodyPos;
        Game.CreateLargeDustParticles(3, body.Vec2(), body.Vec2() + dustDepth, 0.5f);
        Game.CreateRandomPebble(body, 3);
        Game.DamagePlayersInRadius(monster.Position.Vec2(), LandingRadius, monster, GetDamageData(false));
    }

    /// <summary>Whatever has cut his leap short, nothing of it stays.</summary>
    void StandOnGround()
    {
        SetColours(Calm);
        SetSize(1);
        monster.ShowShadow(true);
        GenEffect.IfNotNullKill(ref shadow);
    }

    // He stamps, and a row of fires bursts out of the ground, down the hero's lane.

    const int PillarColours = 2;
    const float PillarBlowRadius = 2;

    /// <summary>The row runs to the lower edge of the picture. Who is caught is hurt once, however many of them reach him.</summary>
    IEnumerator ChargedPillarsCR(BossState state)
    {
        monster.paletteRenderer.SetPalette(monsterDef.paletteSprite, Glowing);
        yield return PlayAnimationCR(PILLAR_ATTACK);
        Audio.PlaySound(SoundFXType.BattleEffectRagnarok);
        var place = new Vector2(Game.player.Position.X, monster.Position.Y);
        var step = MathF.Abs(place.Y - CameraController.Min.Y) / data.pillarCount;
        var caught = false;
        for (var left = data.pillarCount; left > 0; left--)
        {
            place.Y -= step;
            Game.CreateGenEffect(place, GenEffectType.LavaGeyser, PillarColours, speedMultiplier: data.pillarAnimSpeed);
            if (caught || !Game.PlayerWithinRadius(place, data.pillarRadius))
            {
                CameraController.TinyScreenShake();
            }
            else
            {
                caught = true;
                After(data.pillarDamageDelay, () => Game.DamagePlayersInRadius(place, PillarBlowRadius, monster, GetDamageData(false)));
                CameraController.MediumScreenShake();
            }
            yield return Seconds(data.pillarDuration / data.pillarCount);
        }
        SetColours(Calm);
        if (currentState == state)
            GoToIdleState();
    }
}
