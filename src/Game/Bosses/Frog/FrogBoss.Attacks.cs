namespace Emberway;

/// <summary>Attacks from the frog's mouth, and its rolling attack.</summary>
public sealed partial class FrogBoss
{
    const int FrogletId = 1012;
    const int Spits = 3;
    const float VomitPause = 0.1f;

    /// <summary>The monsters that the second frog spits out, with their numbers.</summary>
    static readonly (int Id, int Count)[] winterBrood = [(144, 2), (145, 4), (146, 4), (149, 2), (150, 5), (151, 1)];

    Living<GenEffect> tongueMid;
    Living<GenEffect> tongueTip;

    [Message]
    public void SpawnBile() =>
        Game.CreateEnemyProjectile(
            monster.Position.Vec2() + data.bileSpawnOffset,
            EnemyProjectileType.BileProjectile,
            monster,
            GetDamageData(false),
            requireTarget: true
        );

    IEnumerator MultiSpitCR(BossState state)
    {
        for (var i = 0; i < Spits; i++)
            yield return PlayAnimationCR(BILE_SPIT);
        PlayIdleAnim();
        yield return Seconds(data.spitDelay);
        EndState(state);
    }

    [Message]
    public void StartTongue() => StartCR(TongueShootCR());

    void PullIn()
    {
        GenEffect.IfNotNullKill(ref tongueMid);
        GenEffect.IfNotNullKill(ref tongueTip);
    }

    /// <summary>The tongue hits a hero below it only once, however long it stays there.</summary>
    IEnumerator TongueShootCR()
    {
        var root = monster.Position.Vec2() + data.tongueOffset;
        tongueMid = Game.CreateGenEffect(root, GenEffectType.TongueMid);
        tongueTip = Game.CreateGenEffect(root, GenEffectType.TongueTip);
        var hit = false;
        for (var time = 0f; time < data.tongueTime && tongueMid.Value is { } mid; )
        {
            if (Game.NotPaused())
            {
                time += Game.dt;
                var part = Along(data.tongueCurve, Math.Clamp(time / data.tongueTime, 0, 1));
                mid.Transform.LocalScale = new Vector3(mid.Transform.LocalScale.X, float.Lerp(data.tongueScaleMin, data.tongueScaleMax, part), 1);
                var reach = mid.SpriteRenderer.Bounds;
                if (tongueTip.Value is { } tip)
                    tip.Transform.Position = new Vector3(reach.Center.X, reach.Min.Y, 0);
                if (!hit && Hero is { } hero && reach.Intersects(hero.ColliderBounds))
                {
                    hit = true;
                    hero.TakeDamage(GetDamageData(false), null);
                }
            }
            yield return null;
        }
        PullIn();
        GoToIdleState();
    }

    [Message]
    public void VomitSpawn()
    {
        var (id, count) = monsterDef.id == SecondFrogId ? winterBrood.RandElement() : (FrogletId, data.baseSpawnCount);
        if (Game.Def.MonsterDefs.GetDefOfId(id) is not { } def)
            return;
        var middle = monster.Position + new Vector3(data.vomitSpawnOffset, 0);
        for (var i = 0; i < count; i++)
        {
            var place = middle + new Vector3(Rng.Range(-0.5f, 0.5f) * data.vomitSpawnSize.X, Rng.Range(-0.5f, 0.5f) * data.vomitSpawnSize.Y, 0);
            After(i * VomitPause, () => BringUp(def, place));
        }
    }

    void BringUp(MonsterDef def, Vector3 place)
    {
        if (!monster.IsAlive())
            return;
        var made = ActorFactory.CreateMonster(def, monster.level, Hero?.currentArea?.id ?? -1, place, disableRewards: true, canBeElite: false);
        if (made is null)
            return;
        made.AddForce(new Vector2(Rng.Range(0, data.vomitForce.X) * (Utils.Random.Bool() ? 1 : -1), data.vomitForce.Y), data.vomitTime, data.vomitDeccel);
        made.orvSprite.Highlight(data.vomitFlash);
    }

    /// <summary>The frog rolls down the road, over the hero or against the hero's shield, and jumps into the air.</summary>
    IEnumerator RollCR(BossState state)
    {
        var start = monster.Position.Vec2();
        var end = new Vector2(start.X, CameraController.Min.Y);
        Game.player.GetPlayerLanePositions(out var left, out var center, out var right);
        var landing = new Vector2(end.X, ((Vector3[])[left, center, right]).RandElement().Y) + data.cryOffset;
        yield return PlayAnimationCR(ROLEOUT_START);
        dashing = true;
        monster.StopPathing();
        PlayAnimationFromStart(ROLEOUT);
        var (tried, blocked, dust) = (false, false, 0f);
        for (var time = 0f; time < data.rollTime && !blocked; )
        {
            if (Game.NotPaused())
            {
                time += Game.dt;
                dust += Game.dt;
                if (dust >= data.dustEmitTime)
                {
                    dust = 0;
                    Game.CreateLargeDustParticles(1, monster.Position.Vec2(), monster.Position.Vec2().AddY(-1), 0.5f);
                }
                monster.Position = new Vector3(Vector2.Lerp(start, end, Along(data.rollCurve, Math.Clamp(time / data.rollTime, 0, 1))), 0);
                if (!tried && MeetsHero())
                {
                    tried = true;
                    blocked = RollOver();
                }
            }
            yield return null;
        }
        yield return BounceCR(blocked ? landing + new Vector2(Rng.Range(-0.5f, 0.5f), 2) : landing);
        if (!tried || blocked)
            yield return Seconds(Math.Min(data.cryTime, data.hitWallTime));
        EndLeap();
        if (Hero?.IsAlive() == true)
            GoToIdleState();
        else
            LandBeforeFallen();
    }

    bool MeetsHero()
    {
        var box = Bounds.FromSize(new Vector3(monster.Position.Vec2() + data.rollHitBoxOffset, 0), new Vector3(data.rollHitBoxSize, 0));
        return Hero is { } hero && box.Contains(new Vector3(hero.CenterPos, 0));
    }

    /// <summary>Returns true when the hero blocks the roll.</summary>
    bool RollOver()
    {
        if (Game.player.IsBlocking)
        {
            Game.CreateBuffLabel(monster.BodyPos, Game.TEXT("ui_battle_blocked"), UIInGameLabelType.Block);
            return true;
        }
        Game.player.TakeDamage(GetDamageData(false), null);
        CameraController.MediumScreenShake();
        Audio.PlaySound(SoundFXType.BattleExplosion);
        return false;
    }

    IEnumerator BounceCR(Vector2 to)
    {
        dashing = false;
        ShowLanding();
        CameraController.LargeScreenShake();
        Audio.PlaySound(SoundFXType.BattleExplosion);
        PlayAnimationFromStart(HIT);
        (_invincible, flyingTrhoughAir) = (true, true);
        yield return LeapCR(monster.Position.Vec2(), to, new Leap(data.hitWallTime, data.gotoCryPosCurve, data.cryScaleCurve, data.maxAirScale));
        EndLeap();
        ShowLanding();
        CameraController.MediumScreenShake();
        (_invincible, flyingTrhoughAir) = (false, false);
        PlayAnimationFromStart(CRY);
    }

    /// <summary>Used when the hero died while the frog was in the air.</summary>
    void LandBeforeFallen()
    {
        EndCurrentState();
        PlayAnimationFromStart(BILE_SPIT_START);
        _invincible = true;
        StopRoutines();
    }
}
