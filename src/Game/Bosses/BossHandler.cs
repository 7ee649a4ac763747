namespace Emberway;

/// <summary>
/// Bosses don't use the state list of normal monsters: a boss waits for the hero, plays its intro, changes its states according to its phases, and
/// dies. Each boss defines what happens in its states. Its coroutines belong to the fight and end with it.
/// </summary>
public partial class BossHandler : Component
{
    public const float TWO_THIRDS_HP_RATIO = 0.6666f;
    public const float ONE_THIRDS_HP_RATIO = 0.3333f;
    public const float THREE_QUARTER_HP_RATIO = 0.75f;
    public const float HALF_HP_RATIO = 0.5f;
    public const float QUARTER_HP_RATIO = 0.25f;

    public Transform transform = null!;
    public MonsterDef monsterDef = null!;
    public Monster monster = null!;
    public BossDef bossDef = null!;
    public SpriteRenderer spriteRenderer = null!;

    /// <summary>Animates bosses that are puppets with several parts; the others use the monster's own animator.</summary>
    public Animator? animator;

    /// <summary>The area that the hero can't leave during the fight.</summary>
    public Bounds bounds;
    public bool playerSeen;

    public bool died = true;
    public bool _invincible;

    /// <summary>Blocks every hit that can be blocked.</summary>
    public bool blocking;

    /// <summary>True when the hero's weapon has damaged the boss.</summary>
    public bool meleeDamageReceived;

    IDisposable? clicksHeldBack;

    /// <summary>Raised once in a fight, when the death sequence has ended.</summary>
    public event Action? OnBossDeath;

    /// <summary>The type of data that the boss's definition must contain.</summary>
    public virtual Type? DataType => null;

    /// <summary>The clips that the boss's definition must contain, in this order.</summary>
    public virtual string[] ClipNames => [];

    /// <summary>What the boss does in each of its states; a definition can't contain others.</summary>
    protected virtual BossMove[] Moves => [];

    /// <summary>The moves by the names of their states, with the times that the definition gives.</summary>
    public Dictionary<string, BossMove> MovesByState { get; private set; } = [];

    public bool Invincible
    {
        get => _invincible || currentState is { invincible: true };
        set => _invincible = value;
    }

    protected static Player? Hero => Game.player.OrNone();

    static bool IsHeroAlive => Hero?.IsAlive() == true;

    /// <summary>Called each time the handler is taken from the pool for a fight.</summary>
    public virtual void Awake() => transform ??= Transform;

    public void Init(Monster monster, MonsterDef monsterDef, BossDef bossDef)
    {
        (this.monster, this.monsterDef) = (monster, monsterDef);
        SetDefinition(bossDef);
        Game.currentBoss = this;
        OnBossDeath = null;
        playerSeen = died = blocking = meleeDamageReceived = ended = enteredDeath = false;
        ResetStates();
        SendOthersAway();
        ListenToMonster();
        ListenToHero();
        FindHome();
        ApplyAppearance();
        if (Game.focus != GameFocus.AdventureMode)
            return;
        FallSilent();
        OnInit();
    }

    /// <summary>Takes over the definition, which says how long the moves take.</summary>
    public virtual void SetDefinition(BossDef def)
    {
        bossDef = def;
        MovesByState = Moves.ToDictionary(move => move.Name);
    }

    /// <summary>The palette row of a special form; null keeps the definition's colours.</summary>
    protected virtual int? Colours => null;

    /// <summary>The boss's own setup, only called in a run.</summary>
    protected virtual void OnInit() { }

    /// <summary>Stops the music and other sounds, so that only footsteps are heard until the boss appears.</summary>
    void FallSilent()
    {
        if (ScreenHUD.instance.OrNone() is not { } hud)
            return;
        hud.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        if (bossDef.skipIntroFade)
            return;
        Audio.FadeOutMusic();
        if (Hero is { } hero)
            hero.playFootStepSFX = true;
    }

    void SendOthersAway()
    {
        if (Game.focus != GameFocus.AdventureMode)
            return;
        foreach (var other in ActorFactory.currentOnScreenMonsters.FindAll(other => other.monsterDef.id != monsterDef.id))
            other.stateManager.Init(other, Game.Def.suprisedRunawayStateDef);
    }

    void ListenToMonster()
    {
        monster.OnTakeDamage += OnTakeDamage;
        monster.OnBlockedPlayerAttack += OnBlockedPlayerAttack;
        monster.OnDeath += OnDeath;
        monster.OnStartedPath += OnPathStarted;
        monster.OnPathSuccess += OnPathSuccess;
        monster.OnFinishedPath += OnPathFinished;
    }

    void ListenToHero()
    {
        StopListening();
        if (Hero is not { } hero)
            return;
        hero.OnDeath += OnPlayerDeath;
        hero.OnBossArrival += PlayIntro;
        hero.OnRevive += PlayerRevived;
    }

    void StopListening()
    {
        if (Hero is not { } hero)
            return;
        hero.OnDeath -= OnPlayerDeath;
        hero.OnBossArrival -= PlayIntro;
        hero.OnRevive -= PlayerRevived;
    }

    void ApplyAppearance()
    {
        if (Colours is { } row)
            monster.paletteRenderer.SetPalette(monsterDef.paletteSprite, row);
        if (!bossDef.usesOrvAnimator)
        {
            StringPuppet();
            return;
        }
        LoadInOrvAnimatorClips();
        spriteRenderer = monster.spriteRenderer;
        if (bossDef.orvAnimationClipHolder is { clips: [var first, ..] })
            monster.TryPlayAnimation(first.Name);
    }

    void StringPuppet()
    {
        if (animator is null)
            return;
        animator.Rebind();
        animator.onEvent = message =>
        {
            if (Game.state == GameState.Playing)
                Messages.Call(this, message);
        };
    }

    protected virtual void LoadInOrvAnimatorClips()
    {
        monster.orvAnimator.Stop();
        monster.orvAnimator.onFinished = null;
        monster.orvAnimator.ClearClips();
        if (bossDef.orvAnimationClipHolder is { } holder)
            monster.orvAnimator.AddClipsIfNotNull(ClipNames, holder.clips);
    }

    /// <summary>The run is over, or the road is being cleared for another one: everything that the boss has blocked is released.</summary>
    protected override void OnDisable()
    {
        ActorFactory.KilledBoss(this);
        Routines.StopScope(RoutineScope.Fight);
        ReleaseClicks();
        if (Game.currentBoss == this)
            Game.currentBoss = null;
        if (!ended && playerSeen)
            Game.playerCanUseInput = true;
        ScreenHUD.ShowRun(true);
        Cleanup();
    }

    protected virtual void Cleanup() => StopListening();

    /// <summary>Blocks clicks during sequences in which no view may open.</summary>
    protected void HoldClicksBack() => clicksHeldBack ??= UIPointer.Block(Name);

    void ReleaseClicks()
    {
        clicksHeldBack?.Dispose();
        clicksHeldBack = null;
    }
}
