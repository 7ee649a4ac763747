/*
 * Handles the health and death of a particle. TakeHits checks clicks, the weapon, projectiles and
 * the hero's super in turn, and each hit costs one health through TakeDamage. When none is left,
 * Kill sets dying and starts the effects, and Die sets dead once they end. In between the particle
 * is still visible but takes no more damage.
 */
namespace Emberway;

public sealed partial class EnviroParticle
{
    int lastSlashId;
    int curHeath;

    void TakeHits()
    {
        var center = Position + curDef.colliderOffset;
        var radius = curDef.colliderRadius;
        if (curDef.clickable && Game.state != GameState.CreditsRoll && Game.ClickingWithinRadius(center, radius))
            TakeDamage();
        if (curDef.slashable && Game.HitWithPlayerWeapon(new Vector3(center, 0), radius, lastSlashId, out var swing))
        {
            // Handed to the next weapon check, so that it can recognise a swing that has already
            // counted.
            lastSlashId = swing;
            TakeDamage();
        }
        // Also leaves out the contact with a hero in super state, which comes after the
        // projectiles.
        if (!curDef.projectilesCanHit)
            return;
        foreach (var projectile in Game.ActivePlayerProjectilesHit(new Vector3(center, 0), radius))
        {
            if (projectile.ObjectCollisionCheck(this, Position))
                TakeDamage();
        }
        if (Game.player.Exists() && Game.player.IsAdventurerSuperActive() && Game.PlayerWithinRadius(center, radius))
            TakeDamage();
    }

    public void TakeDamage()
    {
        if (dying)
            return;
        curHeath--;
        // With a health of 3, two hits flash and the third kills.
        if (curHeath < 1)
        {
            Kill();
            return;
        }
        Flash(curDef.onDamageHighlight);
        Audio.PlaySound(curDef.onDamageSoundFX);
        if (curDef.damageClip is not null)
            PlayAnim(EnviroParticleDef.ANIM_DAMAGE, PlayIdleAnim, 1, true);
    }

    /// <summary>Once: whatever kills it again finds it dying.</summary>
    public void Kill()
    {
        if (dying)
            return;
        dying = true;
        Audio.PlaySound(curDef.onDeathSoundFX);
        if (curDef.colliderRadius > 0 && curDef.deathDamageData is not null && Game.PlayerWithinRadius(Position, curDef.colliderRadius))
            Game.player!.TakeDamage(curDef.deathDamageData, null);
        // A fade can run beside a clip or a highlight; whichever ends first calls Die.
        var fades = curDef.deathFadeTime > 0;
        if (fades)
            Routines.Start(Utils.TweenRoutines.Fade(Sprite_SpriteRenderer, 1, 0, curDef.deathFadeTime, curDef.deathFadeCurve, curDef.deathFadeDelay, Die), Object);
        if (curDef.dieClip is not null)
        {
            Flash(curDef.onDeathHighlight);
            PlayAnim(EnviroParticleDef.ANIM_DIE, Die, speedMultiplier, true);
        }
        else if (curDef.onDeathHighlight is { time: > 0 } highlight)
        {
            Flash(highlight);
            Routines.After(highlight.time, Die, Object);
        }
        else if (!fades)
        {
            // There is no effect to wait for.
            Die();
        }
    }

    public void Die() => dead = true;
}
