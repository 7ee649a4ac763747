namespace Emberway;

/// <summary>
/// A mountain of a goblin with one tooth. He walks up and swings his axe, or throws it; wounded he also leaps at the hero, and at last he lets
/// the ground burst open.
/// </summary>
public sealed partial class PatchtoothBoss : BossHandler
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
}
