namespace Emberway;

/// <summary>The boss's current phase, and the choice of its next state.</summary>
public partial class BossHandler
{
    public BossState?[] currentStateChoices = [];
    public int[] currentStateChoiceWeights = [];
    public BossPhase? currentPhase;
    public int currentPhaseIndex;
    public BossState? currentState;

    /// <summary>The states by id.</summary>
    public readonly Dictionary<int, BossState> totalStates = [];
    public BossState[] currentBossStates = [];
    public BossPhase[] currentBossPhases = [];

    /// <summary>States that can be entered in response to a hit.</summary>
    public readonly List<BossState> parryStates = [];

    /// <summary>False after the boss has died.</summary>
    public bool stateChangingActive = true;

    /// <summary>Additional speed in percent, on top of that of the phase and the state.</summary>
    public float speedModifier;

    void ResetStates()
    {
        (currentState, currentPhase, currentPhaseIndex) = (null, null, 0);
        (currentBossStates, currentBossPhases) = (bossDef.states, bossDef.bossPhases);
        (playedIntro, inIntro, stateChangingActive, _invincible) = (false, false, true, true);
        speedModifier = walkTimeLeft = 0;
        finishedPathCallback = null;
        totalStates.Clear();
        parryStates.Clear();
        foreach (var state in currentBossStates)
        {
            state.Reset();
            totalStates.TryAdd(state.stateId, state);
            if (state.isParryState)
                parryStates.Add(state);
        }
    }

    /// <summary>Called every step while the boss is alive, and after that until its object is removed.</summary>
    public virtual void Tick(float dt)
    {
        var fallen = monster.CurHP <= 0;
        if (fallen)
            KillCompany();
        if (Game.IsPaused())
            return;
        if (fallen && !died)
        {
            Died();
            return;
        }
        if (!bossDef.usesOrvAnimator)
            animator?.Tick(dt);
        LimitWalk(dt);
        if (fallen || !IsHeroAlive || !stateChangingActive)
            return;
        foreach (var state in currentBossStates)
            state.currentCoolDown = MathF.Max(0, state.currentCoolDown - dt);
        if (playedIntro && !IsBusy(dt))
            SetCurrentPhaseAndState();
    }

    /// <summary>Time spent walking isn't counted.</summary>
    bool IsBusy(float dt)
    {
        if (currentState is not { } state)
            return false;
        if (!monster.onPath)
            state.curTimeLeft -= dt;
        return state.curTimeLeft > 0;
    }

    /// <summary>A state that is still cooling down is refused: the next step picks again.</summary>
    public void SetCurrentPhaseAndState()
    {
        if (!IsHeroAlive || !stateChangingActive || currentBossPhases.Length == 0)
            return;
        SetPhase();
        if (NewWeightedStateRoll() is not { CanBeRolled: true } next)
            return;
        if (currentState is not { curTimeLeft: > 0 } || currentState.stateId != next.stateId && monster.IsAlive())
            ChangeTo(next);
    }

    void SetPhase()
    {
        var count = currentBossPhases.Length;
        var lost = 1 - monster.CurrentHPRatio;
        var before = currentPhaseIndex;
        currentPhaseIndex = Math.Clamp((int)MathF.Floor(lost * count), bossDef.canReversePhases ? 0 : currentPhaseIndex, count - 1);
        if (currentPhaseIndex > before)
            Audio.PlaySound(bossDef.call);
        currentPhase = currentBossPhases[currentPhaseIndex];
        currentStateChoices = [.. currentPhase.stateChoices.Select(choice => totalStates.GetValueOrDefault(choice.stateId))];
        currentStateChoiceWeights = [.. currentPhase.stateChoices.Select(choice => choice.weight)];
    }

    BossState? NewWeightedStateRoll()
    {
        var index = Utils.Array.Weights(currentStateChoiceWeights);
        if (index >= currentStateChoices.Length || currentStateChoices[index] is not { } picked)
            return null;
        picked.RollTime();
        picked.cooldownAddition = currentPhase!.stateChoices[index].modifyCooldownSec;
        return picked;
    }

    /// <summary>The state in which the boss rests after an attack.</summary>
    protected virtual int IdleState => 0;

    public void GoToIdleState() => SetStateToSpecific(IdleState);

    /// <summary>The fraction of the boss's health below which it gets angry.</summary>
    protected virtual float MadBelow => ONE_THIRDS_HP_RATIO;

    public bool IsMad => monster.Exists() && monster.CurrentHPRatio <= MadBelow;

    /// <summary>Sets a state that the fight itself requires: a reaction, a return or a rest.</summary>
    /// <param name="forced">Enters the state even during its cooldown.</param>
    public void SetStateToSpecific(int id, bool forced = false)
    {
        if (!IsHeroAlive || !stateChangingActive)
            return;
        finishedPathCallback = null;
        if (!totalStates.TryGetValue(id, out var state) || state.currentCoolDown > 0 && !forced)
            return;
        StopRoutines();
        if (bossDef.usesOrvAnimator)
            monster.orvAnimator.onFinished = null;
        state.RollTime();
        ChangeTo(state);
    }

    void ChangeTo(BossState state)
    {
        EndCurrentState();
        currentState = state;
        EnteredState(state);
    }

    /// <summary>Begins the state's move. Overrides remove what an earlier state has left, and then call this.</summary>
    protected virtual void EnteredState(BossState state)
    {
        GenEffect.IfNotNullKill(ref stunEffect);
        monster.SetMoveSpeedModifier((currentPhase?.speedModifier ?? 0) + state.speedModifier + speedModifier);
        MovesByState.GetValueOrDefault(state.name)?.Begin(state);
    }

    protected virtual void EndedState(BossState state) { }

    public void EndCurrentState()
    {
        if (!stateChangingActive)
            return;
        if (currentState is { } state)
        {
            state.Lock();
            EndedState(state);
            currentState = null;
        }
        GenEffect.IfNotNullKill(ref stunEffect);
        blocking = false;
        // A boss is invincible before its intro has ended.
        _invincible = !playedIntro;
        monster.SetMoveSpeedModifier(0);
    }
}
