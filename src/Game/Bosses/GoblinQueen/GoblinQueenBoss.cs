/*
 * Runs the goblin queen's fight as a set of states: Moves gives each state its action, and the
 * actions walk her into place, play clips and start coroutines. For the hand and belly blows the
 * moves play just the clips; the Message methods deal the damage through Strike. EnteredState may
 * swap the chosen state for the one that ForcedState demands, and EndedState records what has
 * happened in lifeData, which ForcedState and the feast read. OnInit must run before this, because
 * it clears lifeData and works out the form on which ForcedState depends.
 */
namespace Emberway;

/// <summary>
/// The queen eats until the hero arrives, and then fights with her hands, her belly, falling rocks, and the goblins that her whistle calls. Her first
/// form, her second form and the winter queen differ in the states that their definitions allow.
/// </summary>
public sealed partial class GoblinQueenBoss : BossHandler<GoblinQueenData>
{
    /// <summary>
    /// These ids are compared with stateId and passed to SetStateToSpecific. They are not positions
    /// in Moves: STUNNED_ID is 9, but the STUNNED move stands at index 13.
    /// </summary>
    public const int IDLE_CALM_ID = 0;
    public const int IDLE_MAD_ID = 1;
    public const int ROCKFALL_ID = 5;
    public const int FEAST_ID = 6;
    public const int STUNNED_ID = 9;
    public const int THRONERETREAT = 10;
    public const int THROWGOBBO = 11;

    /// <summary>
    /// Form compares these with the file name of the definition. Renaming a definition therefore
    /// needs a change here too: an unknown name gets colour 0 and no forced states.
    /// </summary>
    public const string QUEENFORM1 = "GoblinQueenDef1";
    public const string QUEENFORM2 = "GoblinQueenDef2";
    public const string WINTERQUEEN = "WinterQueenDef";

    public const string IDLE_CALM = "goblin_queen_idle_calm";
    public const string IDLE_MAD = "goblin_queen_idle_mad";
    public const string WALK_MAD = "goblin_queen_walk_mad";
    public const string BACKHAND = "goblin_queen_backhand";
    public const string BODYSLAM = "goblin_queen_bodyslam";
    public const string SLAP = "goblin_queen_slap";
    public const string ROCK_FALL = "goblin_queen_rock_fall";
    public const string FEAST_CHEW = "goblin_queen_feast_chew";
    public const string JUMP_DOWN = "goblin_queen_jump_down";
    public const string GROUND_POUND_END = "goblin_queen_ground_pound_end";
    public const string DEATH_START = "goblin_queen_death_start";
    public const string DEATH_END = "goblin_queen_death_end";
    public const string STUNNED = "goblin_queen_stunned";
    public const string BLOCK = "goblin_queen_block";
    public const string QUICK_BODYSLAM = "goblin_queen_quick_bodyslam";
    public const string WHISTLE = "goblin_queen_whistle";
    public const string SURPRISE = "goblin_queen_surprise";
    public const string SEATED_TO_STANDING = "goblin_queen_seated_to_standing";
    public const string EAT_SEATED = "goblin_queen_eat_seated";
    public const string LAUGH_1 = "goblin_queen_laugh_1";
    public const string LAUGH_2 = "goblin_queen_laugh_2";
    public const string STARTLED = "goblin_queen_startled";
    public const string THROW = "goblin_queen_throw";
    public const string GROUND_POUND_FULL = "goblin_queen_ground_pound_full";

    /// <summary>The clip names, in the order of the queen's clips.</summary>
    public static readonly string[] CLIP_NAMES =
    [
        IDLE_CALM,
        IDLE_MAD,
        "goblin_queen_walk",
        WALK_MAD,
        BACKHAND,
        BODYSLAM,
        SLAP,
        ROCK_FALL,
        "goblin_queen_feast_bite",
        FEAST_CHEW,
        "goblin_queen_ground_pound_start",
        "goblin_queen_jump_up",
        JUMP_DOWN,
        GROUND_POUND_END,
        DEATH_START,
        "goblin_queen_death_loop",
        DEATH_END,
        STUNNED,
        BLOCK,
        QUICK_BODYSLAM,
        WHISTLE,
        SURPRISE,
        SEATED_TO_STANDING,
        EAT_SEATED,
        "goblin_queen_run_away",
        LAUGH_1,
        LAUGH_2,
        "goblin_queen_seated_bite",
        STARTLED,
        THROW,
        GROUND_POUND_FULL,
    ];

    public static readonly string[] FEAST_SEQUENCE = ["goblin_queen_feast_bite", FEAST_CHEW];
    /// <summary>
    /// EatFood plays this one while playedIntro is false, because she is still seated then.
    /// </summary>
    public static readonly string[] FEAST_SEQUENCE_SIT = ["goblin_queen_seated_bite", EAT_SEATED];
    public static readonly string[] GROUNDPOUND_UP_SEQUENCE = ["goblin_queen_ground_pound_start", "goblin_queen_jump_up"];
    public static readonly string[] PREVIEW_SEQUENCE = [IDLE_CALM, SLAP, IDLE_MAD, WHISTLE, SURPRISE, WALK_MAD];

    const float HitRadius = 1;
    const float BurstRadius = 1.2f;

    /// <summary>True when a ground slam has stunned the hero in this fight.</summary>
    bool hasStunnedPlayer;
    GoblinQueenSessionData lifeData;

    /// <summary>
    /// OnInit sets the three flags from one name, so at most one of them is true, and none when the
    /// name matches no constant.
    /// </summary>
    public bool IsQueenForm1 { get; private set; }

    public bool IsQueenForm2 { get; private set; }

    public bool IsWinterQueen { get; private set; }

    public override string[] ClipNames => CLIP_NAMES;

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence(PREVIEW_SEQUENCE);

    public string IdleAnim => IsMad ? IDLE_MAD : IDLE_CALM;

    /// <summary>
    /// A null path passes through GetFileNameWithoutExtension as null, which matches none of the
    /// form names.
    /// </summary>
    string? Form => Path.GetFileNameWithoutExtension(Resources.PathOf(bossDef));

    /// <summary>Each form has its own gown.</summary>
    protected override int? Colours =>
        Form switch
        {
            WINTERQUEEN => 2,
            QUEENFORM2 => 1,
            _ => 0,
        };

    protected override void OnInit()
    {
        base.OnInit();
        hasStunnedPlayer = false;
        // Clears the record of the last fight, so the forced states can come again.
        lifeData = default;
        (IsQueenForm1, IsQueenForm2, IsWinterQueen) = (Form == QUEENFORM1, Form == QUEENFORM2, Form == WINTERQUEEN);
        PlayAnimationFromStart(EAT_SEATED);
    }

    protected override IEnumerator IntroCR()
    {
        // The hero cannot act while she is startled, talks and stands up. Input comes back in the
        // last step, so a step added after that would run with the hero free to act.
        Game.playerCanUseInput = false;
        yield return PlayAnimationCR(STARTLED);
        yield return TalkCR(bossDef.introDialogue);
        yield return PlayAnimationCR(SEATED_TO_STANDING);
        Game.playerCanUseInput = true;
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        // Helpers stand still before the end of the intro and during a pause, because nothing else
        // in this class ticks them.
        if (playedIntro && Game.NotPaused())
            BossHelper.TickList(currentHelpers);
    }

    /// <summary>The state that the queen must enter next because of her health. Each is forced only once.</summary>
    int? ForcedState
    {
        get
        {
            // The checks run in the order of the fight, so a big hit skips nothing. If the second
            // form drops from 80% to 40% between two states, the first feast comes first, because
            // feastCount is still 0; the rockfall follows at a later state entry. The second feast
            // then waits for a quarter of her health. A feast or rockfall that was chosen without
            // force counts as well.
            var health = monster.CurrentHPRatio;
            if (IsQueenForm1)
                return !lifeData.spawnedInGoblinsForm1 && health <= TWO_THIRDS_HP_RATIO ? THRONERETREAT : null;
            if (!IsQueenForm2)
                return null;
            if (lifeData.feastCount == 0 && health <= THREE_QUARTER_HP_RATIO)
                return FEAST_ID;
            if (!lifeData.dropRocksIntro && health <= HALF_HP_RATIO)
                return ROCKFALL_ID;
            return lifeData.feastCount == 1 && health <= QUARTER_HP_RATIO ? FEAST_ID : null;
        }
    }

    /// <summary>
    /// The busy times add up clips and waits, without the walk that comes before. FEAST allows for
    /// three whistles, as its largest summons has three calls, plus 3 * 2 + 10 = 16 seconds for the
    /// food; BOMBTOSS allows one whistle plus 4 * 2 + 10 = 18 seconds. Change these sums together
    /// with the coroutines that they describe.
    /// </summary>
    protected override BossMove[] Moves =>
        [
            new("IDLE_CALM", busy: 0, _ => Rest()),
            new("IDLE_MAD", busy: 0, _ => Rest()),
            new("BACKHAND", busy: ClipTime(BACKHAND), _ => GoToPlayer(() => PlayAnim(BACKHAND, GoToIdleState))),
            new("SLAP", busy: ClipTime(SLAP), _ => GoToPlayer(() => PlayAnim(SLAP, GoToIdleState))),
            new("BODYSLAM", busy: ClipTime(BODYSLAM), _ => GoToPlayer(() => PlayAnim(BODYSLAM, GoToIdleState))),
            new("ROCKFALL", busy: 0.6f + RockFallTime, _ => GoToRandomHomePosition(() => PlaySequence([ROCK_FALL, IdleAnim]))),
            new("FEAST", busy: 3 * ClipTime(WHISTLE) + FoodPorters * PorterPause + LongestErrand, _ => Feast()),
            new("BOMBTOSS", busy: ClipTime(WHISTLE) + BombPorters * PorterPause + LongestErrand, _ => BombToss()),
            new("GOBBO_PROJ", busy: ClipTime(THROW) + data.goblinTossWaitTime, state => GoToHomePos(() => StartCR(ThrowGobboCR(state)))),
            new("GROUNDPOUND", busy: PoundTime + data.buttSlamFirstStunDelay + data.buttSlamDelay, _ => ButtSlamSameSpot()),
            new("TARGETTED_BUTT", busy: data.targetedButtSlamDelay + data.targetedButtSlamDuration + data.targetedButtSlamIdle, _ =>
                GoToRandomHomePosition(ButtSlamPlayerSpot)
            ),
            new("RETALIATEBODYSLAM", busy: BlockTime, _ => RetaliateBodySlam()),
            new("THRONERETREAT", busy: ClipTime(WHISTLE) + SummonRest, _ => GoToHomePos(SpawnInGoblins)),
            new("STUNNED", busy: 0, _ => StunBoss(STUNNED, null)),
            new("DEATH", busy: 0, _ => DeathSequence()),
        ];

    void Rest()
    {
        // Both ways play the idle clip on arrival, so it follows IsMad at that moment and not at
        // the start of the walk.
        if (Utils.Random.Bool())
            GoToRandomHomePosition(PlayIdleAnim);
        else
            GoToHomePos(PlayIdleAnim);
    }

    protected override void EnteredState(BossState state)
    {
        // Stands before the redirect, so that both ways out of this method pass it.
        EndLeap();
        // The forced state still counts as due while it is being entered, because its record is
        // written when it ends. The comparison with stateId lets it through to the base; without
        // that, it would ask for itself again. A state that this form lacks, or one that is
        // cooling down, is not forced, and the check is repeated at the next entry. A dead queen
        // keeps the state that she was given.
        if (monster.IsAlive() && ForcedState is { } forced && forced != state.stateId && totalStates.GetValueOrDefault(forced) is { currentCoolDown: <= 0 })
        {
            SetStateToSpecific(forced);
            return;
        }
        base.EnteredState(state);
    }

    protected override void EndedState(BossState state)
    {
        // The record is written at the end of a state and not at its start. FeastCR relies on
        // this: it sees feastCount 0 in the first feast and calls no fighters, and sees 1 in the
        // second and calls three. Counting at the start would move each group one feast forward.
        EndLeap();
        lifeData.dropRocksIntro |= state.stateId == ROCKFALL_ID;
        lifeData.feastCount += state.stateId == FEAST_ID ? 1 : 0;
        lifeData.spawnedInGoblinsForm1 |= state.stateId == THRONERETREAT;
    }

    protected override int IdleState => IsMad ? IDLE_MAD_ID : IDLE_CALM_ID;

    public void GoToThrowGobboState() => SetStateToSpecific(THROWGOBBO);

    public void PlayIdleAnim() => PlayAnimationFromStart(IdleAnim);

    protected override string? WalkClip => WALK_MAD;

    /// <summary>When the hero blocks, the queen's own weight throws her back.</summary>
    protected override int StateAfterBlock => STUNNED_ID;

    public override void OnPlayerBlocked()
    {
        // Strike hands this method on as a callback, so a block may be reported when she is
        // already dead. The base's reaction is then left out, and her death is not disturbed.
        if (monster.IsAlive())
            base.OnPlayerBlocked();
    }

    /// <summary>
    /// Sets the flag if she is blocking when the hit comes. A later hit outside the block does not
    /// clear it.
    /// </summary>
    protected override void OnBlockedPlayerAttack() => lifeData.hitDuringRetaliate |= blocking;

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        EndLeap();
        // Played last, so that the laugh replaces whatever clip the calls above have left.
        PlayAnimationFromStart(Utils.Random.Bool() ? LAUGH_1 : LAUGH_2);
    }

    /// <summary>The queen is surprised that the fight continues.</summary>
    protected override void OnPlayerRevive()
    {
        if (!monster.IsAlive())
            return;
        // State changes are held back until the clip has ended, or a new move would cut the
        // surprise short. The callback reads died at that time, so a queen who was killed during
        // the clip does not start choosing states again.
        stateChangingActive = false;
        PlayAnim(SURPRISE, () => stateChangingActive = !died);
    }

    [Message]
    public void BackHand() => Strike(null);

    [Message]
    public void Slap() => Strike(null);

    [Message]
    public void BodySlam() => Strike(CameraController.MediumScreenShake);

    /// <summary>
    /// Hits within a radius of 1 around her attack position at the moment of the message, so a hero
    /// who has left that circle since the move began is missed. OnPlayerBlocked goes along as the
    /// answer to a block.
    /// </summary>
    void Strike(Action? landed) => Game.DamagePlayersInRadius(monster.AttackPos.Vec2(), HitRadius, monster, GetDamageData(false), landed, OnPlayerBlocked);

    /// <summary>Called when she hits the ground at the end of her death sequence.</summary>
    [Message]
    public void Death()
    {
        ShowLanding();
        CameraController.MediumScreenShake();
    }

    public void DeathSequence() => StartCR(DeathSequenceCR());

    /// <summary>
    /// Each step waits for the one before. She walks to the middle of the world bounds, falls, and
    /// speaks between DEATH_START and DEATH_END, so the cheer for the kill comes after her last
    /// words and before the final clip.
    /// </summary>
    IEnumerator DeathSequenceCR()
    {
        EndLeap();
        StopEverybody();
        PlayAnimationFromStart(WALK_MAD);
        yield return GoToPosCR(CameraController.worldBounds.Center, true);
        yield return PlayAnimationCR(DEATH_START);
        yield return TalkCR(bossDef.deathDialogue);
        CheerForKill();
        yield return PlayAnimationCR(DEATH_END);
        yield return BurstAwayCR(BurstRadius);
    }
}

/// <summary>Events that have already happened in this fight.</summary>
public struct GoblinQueenSessionData
{
    /// <summary>
    /// True once a THRONERETREAT has ended; ForcedState then stops asking for it.
    /// </summary>
    public bool spawnedInGoblinsForm1;
    public bool hitDuringRetaliate;
    /// <summary>
    /// The number of feasts that have ended. During a feast it chooses the fighters that come
    /// first: none at 0, one group at 1, two groups and perhaps an extra monster at 2, and none
    /// again from 3 on.
    /// </summary>
    public int feastCount;
    /// <summary>
    /// True once a rockfall has ended, whether or not her health forced it.
    /// </summary>
    public bool dropRocksIntro;
}
