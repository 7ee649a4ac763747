namespace Emberway;

/// <summary>The goblins that the queen's whistle calls: some bring food or bombs, others fight.</summary>
public sealed partial class GoblinQueenBoss
{
    const int FoodPorters = 3;
    const int BombPorters = 4;

    /// <summary>Seconds between two goblins.</summary>
    const float PorterPause = 2;

    /// <summary>The longest that a goblin is on the way, in seconds.</summary>
    const float LongestErrand = 10;

    /// <summary>Seconds for which the queen watches the goblins that she has called to fight.</summary>
    const float SummonRest = 3;

    /// <summary>The distance from the queen at which a goblin stops. She fills the road, so goblins are visible from its edge on.</summary>
    const float PorterReach = 1.5f;
    const float BombSpeed = 8;
    const float BombRadius = 1;

    /// <summary>The fraction of her health that a bite restores.</summary>
    const float FoodHeal = 0.05f;

    public readonly List<BossHelper> currentHelpers = [];

    static int AreaId => Hero?.currentArea?.id ?? -1;

    IEnumerator WhistleCR()
    {
        yield return PlayAnimationCR(WHISTLE);
        PlayIdleAnim();
    }

    IEnumerator SummonCR(int monsterId, int count, int level)
    {
        yield return WhistleCR();
        yield return ActorFactory.CreateMonsters(monsterId, count, level, AreaId, canBeElite: false);
    }

    public void SpawnInGoblins()
    {
        PlayAnimationFromStart(FEAST_CHEW);
        StartCR(SpawnInGoblinsCR(currentState));
    }

    IEnumerator SpawnInGoblinsCR(BossState? state)
    {
        yield return SummonCR(0, Rng.Range(3, 5), 5);
        yield return Seconds(SummonRest);
        EndState(state);
    }

    public void Feast() => StartCR(FeastCR(currentState));

    /// <summary>The queen is invincible while she eats; the player can only stop the food.</summary>
    IEnumerator FeastCR(BossState? state)
    {
        const int level = 8;
        yield return GoToHomePosCR();
        PlayIdleAnim();
        if (lifeData.feastCount == 1)
        {
            yield return SummonCR(1, 3, level);
        }
        else if (lifeData.feastCount == 2)
        {
            yield return SummonCR(0, Rng.Range(4, 6), level);
            yield return SummonCR(1, Rng.Range(3, 5), level);
            if (Utils.Random.Bool())
                yield return SummonCR(8, 1, level);
        }
        _invincible = true;
        yield return ServeCR(FoodPorters, CreateRandomFoodGoblin);
        _invincible = false;
        EndState(state);
    }

    public void BombToss() => StartCR(BombTossCR(currentState));

    IEnumerator BombTossCR(BossState? state)
    {
        yield return GoToHomePosCR();
        yield return WhistleCR();
        yield return ServeCR(BombPorters, () => NewHelperFromType(Game.Def.bossHelperDefs.bombGoblin));
        EndState(state);
    }

    /// <summary>Sends the goblins one after another, and waits until the last one is gone.</summary>
    IEnumerator ServeCR(int count, Func<BossHelper> make)
    {
        currentHelpers.Clear();
        for (var i = 0; i < count; i++)
        {
            var helper = make();
            StartFightCR(helper.SequenceCR());
            currentHelpers.Add(helper);
            yield return Seconds(PorterPause);
        }
        yield return Wait.While(() => BossHelper.UpdateAliveList(currentHelpers));
    }

    public BossHelper NewHelperFromType(BossHelperData data)
    {
        var left = Utils.Random.Bool();
        var (edge, reach) = left ? (CameraController.Min.X, -PorterReach) : (CameraController.Max.X, PorterReach);
        var helper = new BossHelper();
        helper.Init(data, monster.Position with { X = edge }, monster.Position + new Vector3(reach, 0, 0));
        return helper;
    }

    public BossHelper CreateRandomFoodGoblin() =>
        NewHelperFromType(Utils.Random.Bool() ? Game.Def.bossHelperDefs.hamGoblin : Game.Def.bossHelperDefs.grapeGoblin);

    public void EatFood()
    {
        Audio.PlaySound(SoundFXType.BossGoblinQueenEat);
        PlaySequence(playedIntro ? FEAST_SEQUENCE : FEAST_SEQUENCE_SIT, () =>
        {
            if (!playedIntro || !monster.IsAlive())
                return;
            monster.HealHP(monster.MaxHP * FoodHeal, true);
            PlayIdleAnim();
        });
    }

    /// <summary>Her belly bounces the bomb to a lane beside the hero's.</summary>
    public void BumpBomb(GenEffect bomb)
    {
        PlaySequence([QUICK_BODYSLAM, IdleAnim]);
        var from = bomb.Transform.Position.Vec2();
        var to = Game.player.RandomPlayerOutsideLanePos().Vec2().AddY(0.5f);
        bomb.AddRandomClips();
        bomb.PlayClipIndex(0);
        bomb.bezierPathFollow.onBezierPathFinished = () => Explode(bomb);
        bomb.bezierPathFollow.SetFollowBezier(
            new BezierPathData
            {
                transform = bomb.Transform,
                startPosition = from,
                controlPoint = (from + to) / 2 + new Vector2(Rng.Range(-1f, 1f), 0),
                endPosition = to,
                speed = BombSpeed,
                apexSpeedMod = 1,
            }
        );
    }

    void Explode(GenEffect bomb)
    {
        var place = bomb.Transform.Position;
        EffectManager.PlayFgEffect(EffectType.BombExplosion, place, null, setWorldPosition: true);
        Game.DamagePlayersInRadius(place.Vec2(), BombRadius, monster, GetDamageData(true));
        bomb.Kill();
    }
}
