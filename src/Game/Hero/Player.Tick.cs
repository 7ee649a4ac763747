namespace Emberway;

/// <summary>One step of the hero, in its order.</summary>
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
        TickBattleItems(dt);
        superAbility?.Tick(dt);
        TickJump(dt);
        battleTool?.Tick(dt);
    }

    void TickAlive(float dt)
    {
        UpdateCurrentTiles();
        WalkOnPath(dt);
        CheckForDeath();
        TickTimers(dt);
        GetPlayerLanePositions(out leftWorldPos, out centerWorldPos, out rightWorldPos);
    }
}
