namespace Emberway;

/// <summary>Puts the static things of this folder back to their beginning, for a new start in one process.</summary>
public static class CombatState
{
    public static void Reset()
    {
        ActorFactory.currentOnScreenMonsters.Clear();
        Array.Clear(Game.genericCollisionHits);
        Game.ForgetLabels();
        Game.battleEffects.Clear();
        Game.currentGenEffects.Clear();
        Game.bombs.Clear();
        ProjectileManager.Reset();
        EnemyProjectileManager.Reset();
        EffectManager.Reset();
        FXManager.Reset();
    }
}
