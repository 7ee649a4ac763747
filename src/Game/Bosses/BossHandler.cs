namespace Emberway;

/// <summary>
/// A boss has no list of states like a monster's: it waits for the hero, makes its entrance, goes from state to state as its
/// phases allow, and dies. What happens in a state is up to each boss. Its routines belong to the fight and end with it.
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

    /// <summary>Moves a boss that is a puppet of many parts; the others have the monster's own animator.</summary>
    public Animator? animator;

    /// <summary>Where the hero is held.</summary>
    public Bounds bounds;
    public bool playerSeen;

    public bool died = true;
    public bool _invincible;

    /// <summary>Stops every hit that can be blocked.</summary>
    public bool blocking;

    /// <summary>The hero's weapon has hurt the boss.</summary>
    public bool meleeDamageReceived;

    IDisposable? clicksHeldBack;

    /// <summary>Once in a fight, when everything about it has been seen.</summary>
    public event Action? OnBossDeath;

    /// <summary>The record that the boss's definition must bring.</summary>
    public virtual Type? DataType => null;

    /// <summary>The clips that the boss's definition must bring, in this order.</summary>
    public virtual string[] ClipNames => [];

    /// <summary>The states that the boss knows by name; a definition may have no others.</summary>
    public virtual string[] StateNames => [];

    public bool Invincible
    {
        get => _invincible || currentState is { invincible: true };
        set => _invincible = value;
    }

    protected static Player? Hero => Game.player.OrNone();

    static bool IsHeroAlive => Hero?.IsAlive() == true;

    /// <summary>Each time the handler is taken from the pool for a fight.</summary>
    public virtual void Awake() => transform ??= Transform;

    public void Init(Monster monster, MonsterDef monsterDef, BossDef bossDef)
    {
        (this.monster, this.monsterDef, this.bossDef) = (monster, monsterDef, bossDef);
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

    /// <summary>The palette row of a special form; none keeps the definition's colours.</summary>
    protected virtual int? Colours => null;

    /// <summary>The boss's own part of the beginning, in a run only.</summary>
    protected virtual void OnInit() { }

    /// <summary>Only footsteps are heard until the boss appears.</summary>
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
        hero.OnRevive += OnPlayerRevive;
    }

    void StopListening()
    {
        if (Hero is not { } hero)
            return;
        hero.OnDeath -= OnPlayerDeath;
        hero.OnBossArrival -= PlayIntro;
        hero.OnRevive -= OnPlayerRevive;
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

    /// <summary>The run is over, or the road is cleared for another: whatever the boss has held back is released.</summary>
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

    /// <summary>For shows in which no view may open.</summary>
    protected void HoldClicksBack() => clicksHeldBack ??= UIPointer.Block(Name);

    void ReleaseClicks()
    {
        clicksHeldBack?.Dispose();
        clicksHeldBack = null;
    }
}
