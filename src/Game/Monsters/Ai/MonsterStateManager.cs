namespace Emberway;

/// <summary>
/// Runs a monster's list of states. The first state whose conditions are met becomes active, and in it the first decision whose conditions are met is
/// carried out. A change of state waits until the monster's current clip has ended.
/// </summary>
public sealed class MonsterStateManager
{
    readonly List<MonsterStateTree> oneShotStateTrees = [];

    Monster curMonster = null!;
    List<MonsterStateTree> curStateTrees = [];
    MonsterStateTree? curStateTree;
    MonsterDecisions? curDecisions;
    MonsterDecision? curDecision;
    StateManagerState state;

    /// <summary>The state whose attribute bonuses are currently applied.</summary>
    MonsterStateTree? applied;

    public MonsterStateDef? curStateDef { get; private set; }

    public MonsterStateTree? CurrentState => curStateTree;

    public void Init(Monster monster, MonsterStateDef? monsterStateDef)
    {
        TakeBonusesOff();
        StopListening();
        curMonster = monster;
        curStateDef = monsterStateDef;
        if (monsterStateDef is null)
        {
            monster.InstaKill();
            return;
        }
        (curStateTree, curDecisions, curDecision, state) = (null, null, null, StateManagerState.None);
        curStateTrees = monsterStateDef.monsterStates;
        monster.DoingAction = false;
        monster.OnDeath -= OnMonsterDeath;
        monster.OnDeath += OnMonsterDeath;
        oneShotStateTrees.Clear();
        Tick(0, false);
        if (monster.targetPlayer.Exists() && curStateTrees.Exists(WaitsForNoise))
            monster.targetPlayer.OnNoiseMade += PlayerMadeNoise;
    }

    static bool WaitsForNoise(MonsterStateTree tree) => tree.enterCondition.type == MonsterStateConditionType.PlayerMadeNoise;

    public void StopListening()
    {
        if (curMonster?.targetPlayer is { } hero && hero.Exists())
            hero.OnNoiseMade -= PlayerMadeNoise;
    }

    public void Tick(float dt, bool isAITick)
    {
        if (isAITick && !curMonster.DoingAction)
            curDecision = null;
        switch (state)
        {
            case StateManagerState.EndTransition when !curMonster.DoingAction:
                StartState(dt);
                break;
            case StateManagerState.StartTransition when !curMonster.DoingAction:
                state = StateManagerState.None;
                break;
            case StateManagerState.None:
                SetCurrentState(dt, isAITick);
                break;
        }
    }

    void SetCurrentState(float dt, bool isAITick)
    {
        var next = EvaluateCurrentState();
        if (next is null)
            return;
        if (next == curStateTree)
        {
            MakeDecision(dt, isAITick);
            return;
        }
        var before = curStateTree;
        if (before is { oneShotState: true })
            oneShotStateTrees.Add(before);
        if (before is not null)
            EndState(dt);
        curStateTree = next;
        curDecisions = next.monsterDecisions;
        if (before is null)
            StartState(dt);
    }

    MonsterStateTree? EvaluateCurrentState()
    {
        foreach (var tree in curStateTrees)
        {
            if (!oneShotStateTrees.Contains(tree) && ConditionPass(tree.enterCondition) && ConditionsPass(tree.additionalEnterConditions))
                return tree;
        }
        return null;
    }

    void StartState(float dt)
    {
        state = StateManagerState.StartTransition;
        PutBonusesOn(curStateTree!);
        if (curStateTree!.enterStateAction != MonsterStateAction.None)
            curMonster.DoAction(curStateTree.enterStateAction, dt, false);
    }

    void EndState(float dt)
    {
        curDecision = null;
        state = StateManagerState.EndTransition;
        TakeBonusesOff();
        if (curStateTree!.exitStateAction != MonsterStateAction.None)
            curMonster.DoAction(curStateTree.exitStateAction, dt, false);
    }

    void MakeDecision(float dt, bool isAITick)
    {
        curDecision ??= curDecisions?.monsterDecisions.Find(decision => ConditionsPass(decision.conditions));
        if (curDecision is not null)
            curMonster.DoAction(curDecision.action, dt, isAITick);
    }

    void PutBonusesOn(MonsterStateTree tree)
    {
        TakeBonusesOff();
        applied = tree;
        var attributes = curMonster.GetAttributes();
        SetAttribBonuses(tree, attributes.AddRawBonus, attributes.AddFinalBonus);
    }

    /// <summary>Removes the bonuses of the state, however the state ends.</summary>
    void TakeBonusesOff()
    {
        if (applied is not { } tree)
            return;
        applied = null;
        var attributes = curMonster.GetAttributes();
        SetAttribBonuses(tree, attributes.RemoveRawBonus, attributes.RemoveFinalBonus);
    }

    static void SetAttribBonuses(MonsterStateTree tree, Action<RawAttributeBonus> rawAttribFunc, Action<FinalAttributeBonus> finalAttribFunc)
    {
        foreach (var bonus in tree.rawAttribBonuses ?? [])
            rawAttribFunc(bonus);
        foreach (var bonus in tree.finalAttribBonuses ?? [])
            finalAttribFunc(bonus);
    }

    void OnMonsterDeath(Monster monster) => TakeBonusesOff();

    /// <summary>
    /// Interrupts the monster's action and enters the state that waits for noise. The monster stays in it until another state's conditions are met.
    /// </summary>
    void PlayerMadeNoise()
    {
        if (!curMonster.IsAlive())
            return;
        foreach (var tree in curStateTrees.FindAll(WaitsForNoise))
        {
            StopListening();
            if (curStateTree is { oneShotState: true } interrupted)
                oneShotStateTrees.Add(interrupted);
            curStateTree = tree;
            StartState(Game.dt);
        }
    }

    const float AtArmsLength = 0.2f;

    bool ConditionsPass(List<MonsterCondition> conditions)
    {
        foreach (var condition in conditions)
        {
            if (!ConditionPass(condition))
                return false;
        }
        return true;
    }

    bool ConditionPass(MonsterCondition condition) =>
        condition.type switch
        {
            MonsterStateConditionType.None => true,
            MonsterStateConditionType.MonsterAp => CompareValue(condition, (int)curMonster.CurAP),
            MonsterStateConditionType.MonsterApPerc => CompareValue(condition, (int)(curMonster.CurrentAPRatio * 100)),
            MonsterStateConditionType.MonsterHealthPerc => CompareValue(condition, (int)(curMonster.CurrentHPRatio * 100)),
            MonsterStateConditionType.RandomChance => CompareValue(condition, Rng.Range(0, 100)),
            MonsterStateConditionType.AttackReady => !curMonster.DoingAction,
            MonsterStateConditionType.CanUseAbility => curMonster.CanUseAbility(),
            MonsterStateConditionType.CanRangeAttack => curMonster.CanUseRangedAttack(),
            _ => curMonster.targetPlayer.OrNone() is { } hero && HeroPasses(condition, hero),
        };

    bool HeroPasses(MonsterCondition condition, Player hero) =>
        condition.type switch
        {
            MonsterStateConditionType.PlayerHealthPerc => CompareValue(condition, (int)(hero.GetHPRatio() * 100)),
            MonsterStateConditionType.PlayerDistance => CompareValue(condition, (int)Vector2.Distance(hero.Position, curMonster.Position.Vec2())),
            MonsterStateConditionType.PlayerAlive => hero.IsAlive(),
            MonsterStateConditionType.InMeleeRange => StandsBeside(hero),
            _ => false,
        };

    bool StandsBeside(Player hero)
    {
        var place = curMonster.Transform.Position.Vec2();
        return place.Y >= hero.Position.Y && Vector2.Distance(place, hero.Position) <= AtArmsLength;
    }

    static bool CompareValue(MonsterCondition condition, int value) =>
        condition.comparer switch
        {
            MonsterStateConditionComparison.Equalto => value == condition.requiredValue,
            MonsterStateConditionComparison.LessThan => value < condition.requiredValue,
            MonsterStateConditionComparison.LessThanOrEqualTo => value <= condition.requiredValue,
            MonsterStateConditionComparison.GreaterThanOrEqualTo => value >= condition.requiredValue,
            MonsterStateConditionComparison.GreaterThan => value > condition.requiredValue,
            _ => false,
        };
}
