namespace Emberway;

/// <summary>The order of the hero's work in a step.</summary>
public sealed partial class Player
{
    public bool isSleeping;
    public bool isStunned;
    public bool isSleepingOrStunned;

    public override void Tick(float dt)
    {
        maxPlayerSpeed = GetAttributeValue(Attrib.Speed);
        isSleeping = HasStatusEffect(StatusEffectType.Sleep);
        isStunned = HasStatusEffect(StatusEffectType.Stun);
        isSleepingOrStunned = isSleeping || isStunned;
        base.Tick(dt);
        withinBossRangeBoss = InBossRange();
        if (state == PlayerState.RidingMinecart)
        {
            UpdateCurrentTiles();
            UpdateSortOrders();
            UpdateJumpHeight();
            UpdateShaderValues(dt);
            return;
        }
        if (state is PlayerState.Alive or PlayerState.SwitchingLanes)
            TickAlive(dt);
        else if (state is PlayerState.Dying or PlayerState.TutorialDying)
            TickFall(dt);
        else if (state == PlayerState.DeadWait)
            TickDeathWait(dt);
        UpdateSortOrders();
        UpdateShaderValues(dt);
        UpdateAbilities(dt);
        TickBattleItems(dt);
        superAbility?.Tick(dt);
        attackChain.Tick(dt);
        TickJump(dt);
        battleTool?.Tick(dt);
        specialAttack.Tick(dt);
    }

    void TickAlive(float dt)
    {
        if (Game.autoModeEnabled && Game.state is not (GameState.Cutscene or GameState.CreditsRoll) && UI.PopupRequests.Count == 0)
            Game.Def.AutoModeDef.Tick(dt);
        FaceBoss();
        UpdateCurrentTiles();
        WalkOnPath(dt);
        UpdateBlockTimers(dt);
        CheckForDeath();
        TickTimers(dt);
        TestWeaponHits();
        TickPerkBuddies(dt);
        GetPlayerLanePositions(out leftWorldPos, out centerWorldPos, out rightWorldPos);
    }
}
