/*
 * Runs the heart rally of the BIG_BOUNCE state. ShowHeart starts ShowHeartCR, which creates the
 * heart and lets ShootCR fire one shot at a time, each waiting for the hero's answer. Enough
 * returns that touch the heart lead to FallCR; a missed return ends the rally without harm to the
 * dragon. Both ways finish in EndRally, which removes the heart, lifts the invincibility and ends
 * the state. FeelHeart works beside this from Tick and only reads the heart effect.
 */
namespace Emberway;

/// <summary>The dragon's heart, which is outside its body. It shoots fireballs; sending them back often enough makes the dragon fall.</summary>
public sealed partial class ZaruBoss
{
    const int HEART_APPEAR = 0;
    const int HEART_LOOP = 1;
    const int HEART_ACTIVATE = 2;
    const int HEART_CANCEL = 3;

    /// <summary>
    /// The share of the dragon's maximum health that a won rally takes: with 2000 health the blow
    /// is 100.
    /// </summary>
    const float RallyBlow = 0.05f;
    const float StoneStep = 0.2f;
    const int ChargeColours = 3;

    Living<GenEffect> heartEffect;
    int lastHeartHitId;

    /// <summary>
    /// SpawnDudesCR plays the SHOW_HEART clip too, so the state check keeps the heart out of that
    /// move. The state is captured here so that EndRally ends this very state.
    /// </summary>
    [Message]
    public void ShowHeart()
    {
        if (currentState is { stateId: BIGBOUNCE_ID } state)
            StartCR(ShowHeartCR(state));
    }

    IEnumerator ShowHeartCR(BossState state)
    {
        _invincible = true;
        var place = monster.Position.Vec2() + data.heartSpawnOffset;
        GenEffect.IfNotNullKill(ref heartEffect);
        var heart = Game.CreateGenEffect(place, GenEffectType.ZaruHeart);
        heartEffect = heart;
        heart.AddRandomClips();
        yield return PlayHeartCR(HEART_APPEAR);
        heart.PlayClipIndex(HEART_LOOP);
        Game.CreateGenEffect(place + data.heartProjSpawnOffset, GenEffectType.BossCasting, ChargeColours);
        yield return Seconds(data.heartChargeTime);
        Audio.PlaySound(SoundFXType.BossZaruTransformationBlastFinal);

        var returned = 0;
        while (returned < data.reflectionCount)
        {
            // An iterator can't have ref or out parameters, so ShootCR hands its result back
            // through this array of one element.
            var answer = new Living<Projectile>[1];
            yield return ShootCR(place, returned, answer);
            if (answer[0].Value is not { } fire)
                break;
            returned++;
            // The count has already gone up, so with a scaling of 0.2 the first return flies at
            // 1.2 times the size. The next shot leaves the heart at that same size.
            fire.Transform.LocalScale = Scale(returned);
            var hit = false;
            // Checked once per frame. If the projectile dies or vanishes before it touches the
            // heart, hit stays false and the rally is lost.
            while (!hit && answer[0].Value is { dead: false } flying)
            {
                hit = TouchesHeart(flying, place + data.heartCollisionOffset);
                yield return null;
            }
            if (!hit)
                break;
            if (answer[0].Value is { } spent)
                spent.dead = true;
            heart.orvSpriteMain.Highlight(data.heartDamageHighlight);
            if (returned == data.reflectionCount)
            {
                yield return FallCR(state);
                yield break;
            }
            Audio.PlaySound(SoundFXType.BattleProjectileReflect);
        }
        // Reached only when a shot was not sent back or missed the heart; a won rally has already
        // left through FallCR.
        yield return PlayHeartCR(HEART_ACTIVATE);
        EndRally(state);
    }

    Vector3 Scale(int returned) => new(new Vector2(1 + data.bounceScalingAmount * returned), 1);

    /// <summary>Waits for the end of one shot. The answer is the projectile that the hero has sent back, if there is one.</summary>
    IEnumerator ShootCR(Vector2 heart, int returned, Living<Projectile>[] answer)
    {
        var damage = GetDamageData(false);
        damage.canBeBlocked = false;
        var over = false;
        // Without a shot, onDeath could never fire and the wait below would not end. Leaving early
        // keeps the answer empty, which the caller takes as a lost rally.
        if (
            Game.CreateEnemyProjectile(heart + data.heartProjSpawnOffset, EnemyProjectileType.ZaruHeartProj, monster, damage, requireTarget: true)
            is not { } shot
        )
            yield break;
        shot.Transform.LocalScale = Scale(returned);
        shot.onDeath = () => (over, answer[0]) = (true, shot.ReflectedProjectile);
        yield return Wait.Until(() => over);
    }

    /// <summary>
    /// The collider radius of the heart's own projectile type serves as the radius of the heart,
    /// while the returned fire uses its current definition.
    /// </summary>
    static bool TouchesHeart(Projectile fire, Vector2 heart)
    {
        var own = Game.Def.enemyProjectileDefs.GetDef(EnemyProjectileType.ZaruHeartProj)!;
        return Game.CircleWithinCircle(
            fire.Transform.Position.Vec2() + fire.currentDef.collisionOffset,
            heart,
            fire.currentDef.collisionRadius,
            own.colliderRadius
        );
    }

    /// <summary>The dragon turns to stone from the heart outwards, falls, and stays with its face in the hero's reach.</summary>
    IEnumerator FallCR(BossState state)
    {
        _invincible = false;
        monster.TakeDamage(
            new DamageData
            {
                amount = monster.MaxHP * RallyBlow,
                ignoresDefense = true,
                useAbsoluteDamage = true,
                creditedTo = Hero,
            },
            null
        );
        // The blow itself can kill the dragon; then the stone and the fall are skipped.
        if (!monster.IsAlive())
        {
            EndRally(state);
            yield break;
        }
        yield return PlayHeartCR(HEART_CANCEL);
        Audio.PlaySound(SoundFXType.OutpostEmberprintShutdown);
        foreach (var row in (int[])[1, 2])
        {
            SetColours(row);
            yield return Seconds(StoneStep);
        }
        SetColours(3);
        yield return PlayAnimationCR(FALL);
        // The face opens only after the fall clip. The circle stays on until ClearShow turns all
        // circles off.
        faceCollider.enabled = true;
        yield return Seconds(data.heartVulnerableTime);
        Audio.PlaySound(SoundFXType.BossZaruDragonIdleNoises1);
        foreach (var row in (int[])[2, 1])
        {
            SetColours(row);
            yield return Seconds(StoneStep);
        }
        SetColours(0);
        yield return Seconds(data.heartReviveTime);
        EndRally(state);
    }

    void EndRally(BossState state)
    {
        GenEffect.IfNotNullKill(ref heartEffect);
        _invincible = false;
        EndState(state);
    }

    /// <summary>
    /// Also ends when the heart is gone, so a heart removed in the middle of a clip can't leave the
    /// caller waiting forever.
    /// </summary>
    IEnumerator PlayHeartCR(int clip)
    {
        var over = false;
        heartEffect.Value?.PlayClipIndex(clip, onAnimationFinished: () => over = true);
        yield return Wait.Until(() => over || !heartEffect.Exists);
    }

    /// <summary>Weapons don't damage the heart, but a hit makes the heart and the dragon flash.</summary>
    void FeelHeart()
    {
        if (heartEffect.Value is not { } heart)
            return;
        var place = new Vector3(heart.Transform.Position.Vec2() + data.heartHitOffset, 0);
        if (!Game.HitWithPlayerWeapon(place, data.heartHitRadius, lastHeartHitId, out lastHeartHitId))
            return;
        heart.orvSpriteMain.Highlight(data.heartDamageHighlight);
        monster.orvSprite.Highlight(data.heartDamageHighlight);
    }
}
