namespace Emberway;

/// <summary>The actions that a monster's state list can choose.</summary>
public sealed partial class Monster
{
    public MonsterStateAction lastStateAction;

    /// <summary>The results of the latest AI tick; other code reads them too.</summary>
    public bool _isInAttackBounds;
    public bool _willDoDamageToPlayer;
    public bool _canMeleeAttack;
    public bool _canRangedAttack;

    /// <summary>Called every step while the state list keeps choosing this action.</summary>
    public void DoAction(MonsterStateAction action, float dt, bool isAiTick)
    {
        switch (action)
        {
            case MonsterStateAction.Idle:
                if (orvAnimator.CurrentAnimationKey != MonsterAnimations.APPEAR)
                    PlayLoop(MonsterAnimations.IDLE);
                break;
            case MonsterStateAction.MeleeAtk:
                AttackWithBlade(dt, isAiTick);
                break;
            case MonsterStateAction.RangedAtk:
                Shoot(dt, isAiTick);
                break;
            case MonsterStateAction.Ability:
                UseAbility(dt, isAiTick);
                break;
            case MonsterStateAction.Surprised:
                PlayActionAnimation(MonsterAnimations.SURPRISE);
                break;
            case MonsterStateAction.Happy:
                PlayActionAnimation(MonsterAnimations.HAPPY);
                break;
            case MonsterStateAction.RunAway:
                RunAway(dt, isAiTick);
                break;
            case MonsterStateAction.Wander:
                Wander(dt, isAiTick);
                break;
            case MonsterStateAction.FunIdle:
                PlayLoop(MonsterAnimations.FUN_IDLE);
                break;
            case MonsterStateAction.Wake:
                PlayActionAnimation(MonsterAnimations.WAKE);
                break;
        }
        lastStateAction = action;
    }

    void PlayActionAnimation(string animation) => DoingAction = TryPlayAnimation(animation, DoneDoingAction, forcePlay: true);

    void AimAt(Vector2 place)
    {
        optimalAttackPosition = place;
        if (!DoingAction)
            TryGoToOptimalAttackRange();
    }

    void GoToAttackPos(float dt)
    {
        if (onPath)
            return;
        AddMoveToForce(new Vector3(optimalAttackPosition, 0), GetMoveSpeed(dt), 0);
        if (!DoingAction)
            TryPlayAnimation(MonsterAnimations.WALK, null, moveLeftAnimFlipOnX);
    }

    /// <summary>After an attack the monster wanders for a while before it approaches again.</summary>
    void AttackWithBlade(float dt, bool isAiTick)
    {
        GoToAttackPos(dt);
        if (!targetPlayer.Exists())
            return;
        _canMeleeAttack = _meleeAttackTimer <= 0 && _wanderTimer <= 0;
        if (isAiTick)
            AimAt(_wanderTimer <= 0 ? GetMeleeFinalAttackPos() : GetWanderPos());
        _isInAttackBounds = InOptimalAttackRange();
        if (!_isInAttackBounds || !_canMeleeAttack || DoingAction)
            return;
        _willDoDamageToPlayer = WillDoMeleeDmgToPlayer();
        if (_willDoDamageToPlayer)
            Attack(MonsterAttackType.Melee);
    }

    void Shoot(float dt, bool isAiTick)
    {
        if (isAiTick)
            AimAt(GetRangeOptimalAttackPos());
        _isInAttackBounds = InAttackBounds();
        _canRangedAttack = CanUseRangedAttack();
        if (_isInAttackBounds && _canRangedAttack && !DoingAction)
            Attack(MonsterAttackType.Ranged);
        GoToAttackPos(dt);
    }

    public bool CanUseRangedAttack() => _rangedAttackTimer <= 0 && CurAP >= monsterDef.rangedData.apCostPerUse;

    void UseAbility(float dt, bool isAiTick)
    {
        if (lastStateAction != MonsterStateAction.Ability || currentAbility is null && _abilityAttackTimer <= 0)
            ChooseAbility();
        if (isAiTick)
            AimAt(GetAbilityOptimalAttackPos());
        _isInAttackBounds = InAttackBounds();
        if (_isInAttackBounds && !DoingAction && currentAbility is { } ability)
        {
            if (monsterDef.id == MonsterDefs.ID_REAPER && HeroValue(Attrib.ReaperCanNotVanish) > 0)
                _abilityAttackTimer = ability.abilityAttackRate;
            else
                Attack(MonsterAttackType.Ability);
        }
        GoToAttackPos(dt);
    }

    void ChooseAbility()
    {
        currentAbilityIndex = anims is { abilityCount: > 1 } ? Utils.Array.Weights(anims.abilityWeights) : 0;
        currentAbility = currentAbilityIndex == 1 ? anims?.ability_1 : anims?.ability_0;
    }

    void RunAway(float dt, bool isAiTick)
    {
        if (DoingAction)
            return;
        if (isAiTick || optimalAttackPosition == Vector2.Zero)
        {
            optimalAttackPosition = GetRunAwayPos();
            TryGoToOptimalAttackRange();
        }
        if (!onPath)
            GoToAttackPos(dt);
    }

    void Wander(float dt, bool isAiTick)
    {
        DoneDoingAction();
        if (isAiTick)
            optimalAttackPosition = GetWanderPos();
        GoToAttackPos(dt);
    }
}
