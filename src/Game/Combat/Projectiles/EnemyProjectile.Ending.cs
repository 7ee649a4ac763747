namespace Emberway;

/// <summary>The ways in which an enemy's projectile ends.</summary>
public sealed partial class EnemyProjectile
{
    /// <summary>The projectile deals no more damage; the manager removes it when its end animation is over.</summary>
    public bool dead;

    /// <summary>The projectile is still bouncing away or flickering out.</summary>
    public bool inCustomDeath;

    BouncyThing bouncyThing = null!;

    /// <summary>Called once, when the end animation is over.</summary>
    public Action? onDeath;

    public void Kill()
    {
        if (dead)
            return;
        dead = true;
        LeaveHero();
        inCustomDeath = currentDef.dropletDeath || currentDef.flickerDeath;
        if (currentDef.dropletDeath)
            bouncyThing.Init(currentDef.bouncyData);
        else if (currentDef.flickerDeath)
            DeathFlicker();
    }

    void LeaveHero()
    {
        if (parasite is not null)
            Game.player.OrNone()?.parasites.Remove(parasite);
        parasite = null;
    }

    void BounceAway(float dt)
    {
        bouncyThing.Tick(dt);
        if (!bouncyThing.dead)
            return;
        if (currentDef.flickerDeath)
            DeathFlicker();
        else
            inCustomDeath = false;
    }

    void DeathFlicker()
    {
        var times = Game.Def.MonsterDefs;
        Routines.Start(
            Utils.TweenRoutines.RetroAlphaFlicker(
                ProjSprite_SpriteRenderer,
                1,
                0,
                times.deathFlickerTime,
                times.deathFlickerTotalTime,
                Game.Def.curves.alphaFlickerCurve,
                () => inCustomDeath = false,
                times.deathStartFlickerDelay
            ),
            Object
        );
    }

    /// <summary>Called when the manager removes the projectile.</summary>
    public void OnDeath()
    {
        dead = true;
        LeaveHero();
        if (_canReflect)
            Reflect();
        onDeath?.Invoke();
        SpawnableObstacle.SpawnInObstacles(currentDef.onDeathObstaclesSpawn, Position);
        if (_playerDestroyedProj && currentDef.playerDestroyedEffect != GenEffectType.None)
            Game.CreateGenEffect(Position + currentDef.playerDestroyedEffectOffset, currentDef.playerDestroyedEffect, currentDef.playerDestroyedPalVariation);
        else if (currentDef.hitEffect != GenEffectType.None)
            Game.CreateGenEffect(Position + currentDef.hitEffectOffset, currentDef.hitEffect, currentDef.hitEffectPalVariation);
        if (Object.ActiveInTree && Play(currentDef.destroyClip))
            ProjSprite_OrvAnimator.onFinished = GoBack;
        else
            GoBack();
    }

    void GoBack()
    {
        ProjSprite_OrvAnimator.onFinished = null;
        ObjectPooling.Despawn(this);
    }
}
