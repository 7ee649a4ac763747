namespace Emberway;

/// <summary>What controls the monster: its state list, its master, or nothing.</summary>
public sealed partial class Monster
{
    /// <summary>How far a follower may stray from its place beside its master.</summary>
    const float BuddyStray = 0.5f;

    public readonly MonsterStateManager stateManager = new();
    public readonly List<Monster> buddies = [];

    public MonsterAIType currentAIType;
    public Monster? master;
    public Vector2 currentBuddyOffset;

    public void HandleAI(float dt, float moveSpeed, bool isAiTick)
    {
        if (IsHeld)
        {
            if (onPath)
                StopPathing();
            return;
        }
        if (isAiTick)
        {
            LookAtGround();
            ConsiderSequences();
        }
        if (innocent || inSummonCycle || inSpecial)
            return;
        if (currentAIType == MonsterAIType.CloseBuddy)
            FollowMaster(moveSpeed, isAiTick);
        else if (currentAIType == MonsterAIType.StateDriven)
            stateManager.Tick(dt, isAiTick);
    }

    bool IsHeld =>
        positionContrained
        || isPlayingInstantKOEffect
        || inSolarFlare
        || inShadowSoldierTarget
        || HasStatusEffect(StatusEffectType.Stun)
        || HasStatusEffect(StatusEffectType.ChronoMaster);

    void LookAtGround()
    {
        if (currentSection.Exists())
            currentSection.GetTilesFromWorldPos(Transform.Position, out currentGroundTile, out currentObjectTile, out currentCeilingTile, out currentOverTile);
    }

    void ConsiderSequences()
    {
        if (monsterDef.summonCycle != MonsterSummon.None && !inSummonCycle)
            TryForSummoningSequence();
        var special = monsterDef.specialData;
        if (
            special.specialChance > 0
            && !inSpecial
            && !inSummonCycle
            && specialCooldown <= 0
            && Utils.Random.PassesRandomRoll((int)special.specialChance)
            && special.specialHpThreshhold >= CurrentHPRatio * 100
        )
            TryForSpecial();
    }

    void FollowMaster(float moveSpeed, bool isAiTick)
    {
        if (isAiTick)
        {
            if (!master.Exists() || !master.IsAlive())
            {
                SetBase(Attrib.CurrentHealth, 0);
                Died();
                return;
            }
            var beside = master.Transform.Position.Vec2().RandomXYOffset(BuddyStray, BuddyStray);
            optimalAttackPosition = GetAttackPosFromPos(beside, currentBuddyOffset, monsterDef.meleeAttackDist);
        }
        if (DoingAction)
            return;
        AddMoveToForce(new Vector3(optimalAttackPosition, 0), moveSpeed, 0);
        TryPlayAnimation(MonsterAnimations.WALK);
    }

    void SpawnBuddies()
    {
        if (
            Game.state is not (GameState.Playing or GameState.Paused)
            || monsterDef.monsterBuddy is not { count: > 0 } data
            || data.monsterDefID == monsterDef.id
        )
            return;
        if (Game.Def.MonsterDefs.GetDefOfId(data.monsterDefID) is not { } def)
            return;
        for (var i = 0; i < data.count; i++)
        {
            var buddy = ActorFactory.CreateMonster(
                def,
                level,
                spawnedAreaId,
                Transform.Position,
                null,
                useActiveMonsterList: true,
                data.disableRewards,
                -1,
                canBeElite: false,
                exactLevel: true
            );
            if (buddy is null)
                continue;
            buddies.Add(buddy);
            buddy.OnDeath += RemoveBuddy;
            buddy.currentBuddyOffset = data.positionOffset.RandomFlipX();
            buddy.master = this;
        }
    }

    void RemoveBuddy(Monster buddy)
    {
        if (IsAlive())
            buddies.Remove(buddy);
    }
}
