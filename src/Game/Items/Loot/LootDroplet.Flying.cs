namespace Emberway;

/// <summary>The droplet's flight to the hero. When the hero dies it waits for a revive.</summary>
public sealed partial class LootDroplet
{
    const float TapSpeedUp = 1.8f;
    const float ReachSquared = 0.1f;

    Routine? flight;

    public void FlyToPlayer() => FlyToPlayer(1);

    public void TryFlyToPlayer()
    {
        if (fliesToPlayer && state == LootDropletState.Alive && !bezierPathFollow.followsBezierPath)
            FlyToPlayer();
    }

    /// <summary>Starts from the icon's visible position. Only one flight runs at a time.</summary>
    void FlyToPlayer(float startSpeedMult)
    {
        if (!Object.ActiveInTree || granted)
            return;
        _initialized = false;
        Transform.Position = Icon_T.Position;
        Height = 0;
        flight?.Stop();
        flight = Routines.Start(FlyToPlayerCR(startSpeedMult), Object);
    }

    IEnumerator FlyToPlayerCR(float startSpeedMult)
    {
        var speed = currentDropletDef.gotoPlayerSpeed * startSpeedMult;
        while (true)
        {
            while (Game.state != GameState.Playing)
                yield return null;
            var hero = Game.player;
            if (!hero.Exists() || !hero.IsAlive())
                yield break;
            speed += Game.dt * 2 * currentDropletDef.speed * hero.finalVelocity;
            var way = hero.CenterPos - Transform.Position.Vec2();
            if (currentDropletDef.rotates)
                Icon_T.LocalRotation = float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y));
            Transform.MoveTowards(hero.CenterPos, Game.dt * speed);
            if (ClickedInDroplet())
                speed *= TapSpeedUp;
            if (way.LengthSquared() < ReachSquared)
                break;
            yield return null;
        }
        Collect(Game.player);
    }

    /// <summary>Gives the content to the hero. Droplets that the hero holds up disappear later than others.</summary>
    public void Collect(Player hero)
    {
        flight?.Stop();
        HandlePlayerGotDroplet(hero);
        if (!currentDropletDef.customDeathTime)
            Die();
    }

    /// <summary>Follows the hero while it fades out.</summary>
    IEnumerator StickWithPlayer()
    {
        while (state != LootDropletState.Dead && Game.player.Exists())
        {
            Transform.Position = new Vector3(Game.player.CenterPos - new Vector2(0, 0.3f), 0);
            yield return null;
        }
    }
}
