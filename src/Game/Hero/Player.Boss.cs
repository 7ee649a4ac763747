namespace Emberway;

/// <summary>Boss fights: the hero is stopped in front of the boss until one of them dies.</summary>
public sealed partial class Player
{
    bool withinBossRangeBoss;

    /// <summary>The hero has reached the boss and is stopped in front of it.</summary>
    public bool encounteredAndFacingBoss;
    bool _notDamagedDuringBoss;

    static bool BossIsBeaten => Game.currentBoss.OrNone() is { } boss && !boss.monster.IsAlive();

    bool InBossRange() => Game.currentBoss.OrNone()?.bounds.Contains(Transform.Position) == true;

    void FaceBoss()
    {
        if (!withinBossRangeBoss)
            return;
        var boss = Game.currentBoss!;
        if (!boss.playerSeen)
        {
            encounteredAndFacingBoss = true;
            if (OnBossArrival is not null)
            {
                OnBossArrival();
                boss.OnBossDeath += OnBossDeath;
                _notDamagedDuringBoss = true;
            }
            boss.playerSeen = true;
        }
        currentAcceleration = walkVelocity = 0;
    }

    public void OnBossDeath() => currentAcceleration = GetAcceleration();

    /// <summary>Called when the boss has died, before the boss's end is shown.</summary>
    public void CountVictory()
    {
        if (_notDamagedDuringBoss)
            PlayerStatManager.IncrementStat(PlayerStat.DefeatBossWithoutTakingDamage, 1);
        _notDamagedDuringBoss = false;
    }
}
