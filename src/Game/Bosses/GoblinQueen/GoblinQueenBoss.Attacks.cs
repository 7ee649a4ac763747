namespace Emberway;

/// <summary>The queen's attacks with the ground, from the air and with her subjects.</summary>
public sealed partial class GoblinQueenBoss
{
    public const float PoundTime = 1;
    public const float BlockTime = 1.2f;

    /// <summary>The duration of all volleys in seconds.</summary>
    public const float RockFallTime = 4.5f;

    const int Volleys = 4;
    const float VolleyPause = 0.95f;
    const float PoundHeight = 2;
    const float PoundHalf = 0.3f;
    const float WholeScreen = 1000;

    EnemyProjectile? lilGob;

    /// <summary>The rocks keep falling whatever the queen does next.</summary>
    [Message]
    public void RockFall() => StartFightCR(RockFallCR(currentState));

    IEnumerator RockFallCR(BossState? state)
    {
        CameraController.MediumScreenShake();
        for (var volley = 0; volley < Volleys; volley++)
        {
            if (volley > 0)
                yield return Seconds(VolleyPause);
            if (!monster.IsAlive() || Hero?.IsAlive() != true)
                yield break;
            yield return Game.FallingRocksCR(GetDamageData, false, monster);
        }
        EndState(state);
    }

    IEnumerator ThrowGobboCR(BossState state)
    {
        yield return PlayAnimationCR(THROW);
        yield return Seconds(data.goblinTossWaitTime);
        EndState(state);
    }

    [Message]
    public void ThrowGobblin()
    {
        if (!IsWinterQueen)
            Audio.PlaySound(SoundFXType.BossGoblinQueenThrowGobbo);
        var kind = IsWinterQueen ? EnemyProjectileType.Ham : EnemyProjectileType.Goblin;
        lilGob = Game.CreateEnemyProjectile(monster.Position.Vec2(), kind, monster, GetDamageData(false), requireTarget: true);
        if (lilGob is { } thrown)
            thrown.onDeath = () => GoblinProjBounce(thrown);
    }

    /// <summary>A thrown goblin gets up and runs.</summary>
    void GoblinProjBounce(EnemyProjectile thrown)
    {
        if (!IsWinterQueen)
            Game.CreateDroplet(thrown.Transform.Position, LootItemTypes.goblin_runt);
    }

    public void ButtSlamSameSpot() => StartCR(ButtSlamSameSpotCR(currentState));

    /// <summary>The queen jumps up and lands on the same spot. A hero who doesn't block is stunned at any distance.</summary>
    IEnumerator ButtSlamSameSpotCR(BossState? state)
    {
        Audio.PlaySound(SoundFXType.BossGoblinQueenJump);
        PlaySequence(GROUNDPOUND_UP_SEQUENCE);
        yield return Seconds(0.39f);
        var ground = monster.Position.Vec2();
        monster.ShowShadow(false);
        yield return GlideCR(ground.AddY(PoundHeight), PoundHalf, Game.Def.curves.fastToSlow);
        airShadow = Game.CreateGenEffect(ground, GenEffectType.LargeShadow);
        PlayAnimationFromStart(JUMP_DOWN);
        yield return GlideCR(ground, PoundHalf, Game.Def.curves.bulgeOut);
        CameraController.LargeScreenShake();
        ShowLanding();
        Game.DamagePlayersInRadius(monster.Position.Vec2(), WholeScreen, monster, GetDamageData(false), StunHero);
        PlayAnimationFromStart(GROUND_POUND_END);
        EndLeap();
        if (Hero?.HasStatusEffect(StatusEffectType.Stun) == true && !hasStunnedPlayer)
        {
            PlayAnimationFromStart(LAUGH_1);
            yield return Seconds(data.buttSlamFirstStunDelay);
            hasStunnedPlayer = true;
        }
        yield return Seconds(data.buttSlamDelay);
        if (currentState != state)
            yield break;
        if (totalStates.GetValueOrDefault(THROWGOBBO) is { currentCoolDown: <= 0 })
            GoToThrowGobboState();
        else
            EndCurrentState();
    }

    void StunHero()
    {
        Hero?.AddStatusEffect(new StatusEffect(StatusEffectType.Stun, monster, 1));
        Audio.PlaySound(SoundFXType.BossStunned);
    }

    public void ButtSlamPlayerSpot() => StartCR(ButtSlamPlayerSpotCR(currentState));

    IEnumerator ButtSlamPlayerSpotCR(BossState? state)
    {
        Audio.PlaySound(SoundFXType.BossGoblinQueenJump);
        PlayAnimationFromStart(GROUND_POUND_FULL);
        yield return Seconds(data.targetedButtSlamDelay);
        var leap = new Leap(data.targetedButtSlamDuration, data.gotoCryPosCurve, data.cryScaleCurve, data.maxAirScale, data.shadowOffset);
        yield return LeapCR(monster.Position.Vec2(), PlayerGoToPos().Vec2() + data.buttSlamOffset, leap);
        EndLeap();
        CameraController.LargeScreenShake();
        ShowLanding();
        Game.DamagePlayersInRadius(monster.Position.Vec2(), HitRadius, monster, GetDamageData(false));
        yield return Seconds(data.targetedButtSlamIdle);
        EndState(state);
    }

    public void RetaliateBodySlam() => StartCR(RetaliateBodySlamCR());

    /// <summary>The queen covers herself and reflects hits.</summary>
    IEnumerator RetaliateBodySlamCR()
    {
        yield return GoToPlayerPosCR();
        PlayAnimationFromStart(BLOCK);
        (blocking, lifeData.hitDuringRetaliate) = (true, false);
        for (var left = BlockTime; left > 0 && !lifeData.hitDuringRetaliate; )
        {
            if (Game.NotPaused())
                left -= Game.dt;
            yield return null;
        }
        blocking = false;
        if (!lifeData.hitDuringRetaliate)
        {
            GoToRandomHomePosition(GoToIdleState);
            yield break;
        }
        yield return GlideCR(new Vector2(Game.player.CenterPos.X, monster.Position.Y), PoundHalf, Game.Def.curves.transIn);
        PlayAnim(QUICK_BODYSLAM, GoToIdleState);
    }
}
