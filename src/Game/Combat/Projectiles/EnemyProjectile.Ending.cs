namespace Emberway;

/// <summary>The ways in which it ends.</summary>
public sealed partial class EnemyProjectile
{
    /// <summary>It does no more harm; the registry lets go of it once its end has been seen.</summary>
    public bool dead;

    /// <summary>It still bounces away or flickers out.</summary>
    public bool inCustomDeath;

    BouncyThing bouncyThing = null!;

    /// <summary>Called once, when its end has been seen.</summary>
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

    /// <summary>Its last words, when the registry lets go of it.</summary>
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
