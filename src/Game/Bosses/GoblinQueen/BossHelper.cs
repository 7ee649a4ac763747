namespace Emberway;

/// <summary>
/// A goblin who carries food to the queen, or a bomb for the hero. A tap or one of the hero's projectiles stops the goblin, who then drops the load
/// on the spot. The goblin isn't a monster, only a walking effect.
/// </summary>
public sealed class BossHelper
{
    const string WALK = "walk";
    const string WALKEMPTY = "walkEmpty";
    const string TOSS = "toss";
    const float DropHeight = 1.5f;
    const float DropSpread = 2;
    const float BombRadius = 2;

    /// <summary>The distance at which a projectile that flies past also stops a goblin, since the hero can't leave the lane to aim.</summary>
    const float Startled = 0.75f;

    static readonly string[] anims = [WALK, TOSS, WALKEMPTY];

    public BossHelperData currentData = new();
    public BossHandler? currentBoss;
    public Vector3 homePos;
    public Vector3 target;
    public bool walkingLeft;
    public bool dead;
    public bool interupted;

    Living<GenEffect> helper;
    Living<GenEffect> spawnedItem;

    public GenEffect? Effect => helper.Value;

    public GenEffect? Load => spawnedItem.Value;

    Vector2 Place => helper.Value?.Transform.Position.Vec2() ?? Vector2.Zero;

    Vector2 Middle => Place + currentData.colliderOffset;

    public void Init(BossHelperData data, Vector3 from, Vector3 to)
    {
        (currentData, currentBoss, homePos, target) = (data, Game.currentBoss, from, to);
        dead = interupted = false;
        var effect = Game.CreateGenEffect(from.Vec2(), GenEffectType.GoblinHelper);
        helper = effect;
        effect.Animator.ClearClips();
        effect.Animator.AddClipsIfNotNull(anims, [data.walkWithItem, data.toss, data.walkEmpty]);
        walkingLeft = to.X < from.X;
        PlayAnimation(WALK, walkingLeft);
    }

    public void PlayAnimation(string name, bool flipX) => helper.Value?.Animator.PlayAnimationName(name, false, 1, flipX);

    public float GetDistanceBasedWalkTime(Vector3 from, Vector3 to) => currentData.moveSpeed * Vector2.Distance(from.Vec2(), to.Vec2());

    public bool PlayerClickedCheck() => Game.ClickingWithinRadius(Middle, currentData.colliderRadius);

    public bool OnProjectileHit() => Game.ActivePlayerProjectilesHit(new Vector3(Middle, 0), currentData.colliderRadius + Startled).Count > 0;

    /// <summary>Only a goblin who is still carrying a load to the queen can be stopped.</summary>
    public void Tick() => interupted |= helper.Value?.Animator.CurrentAnimationKey == WALK && !interupted && (PlayerClickedCheck() || OnProjectileHit());

    /// <summary>The goblin's whole sequence. A goblin that has been removed doesn't move anything any more.</summary>
    public IEnumerator SequenceCR()
    {
        yield return WalkCR(target, GetDistanceBasedWalkTime(homePos, target), () => interupted);
        if (dead)
            yield break;
        if (interupted)
            Drop();
        else
            yield return TossCR();
        if (dead)
            yield break;
        PlayAnimation(WALKEMPTY, !walkingLeft);
        yield return WalkCR(homePos, GetDistanceBasedWalkTime(new Vector3(Place, 0), homePos) / 1.5f, () => false);
        Kill();
    }

    IEnumerator WalkCR(Vector3 to, float time, Func<bool> stop)
    {
        var from = Place;
        for (var passed = 0f; passed < time && !dead && !stop(); )
        {
            if (Game.NotPaused() && helper.Value is { } walking)
            {
                passed += Game.dt;
                var part = Game.Def.curves.fastToSlow.Evaluate(Math.Clamp(passed / time, 0, 1));
                walking.Transform.Position = new Vector3(Vector2.Lerp(from, to.Vec2(), part), 0);
            }
            yield return null;
        }
    }

    void Drop()
    {
        var start = Place.AddY(DropHeight);
        var end = start + new Vector2(Rng.Range(-DropSpread, DropSpread), -DropHeight);
        CreateSpawnedItem(start, end, (start + end) / 2 + Vector2.UnitY);
        if (currentData.item == GenEffectType.Bomb && spawnedItem.Value is { } bomb)
            bomb.bezierPathFollow.onBezierPathFinished = Explode;
    }

    /// <summary>Hits everybody in range, including the queen. The hero, who made the goblin drop the bomb, is rewarded for the kills.</summary>
    void Explode()
    {
        if (spawnedItem.Value is not { } bomb || Game.currentBoss.OrNone() is not { } boss)
            return;
        var place = bomb.Transform.Position.Vec2();
        EffectManager.PlayFgEffect(EffectType.BombExplosion, new Vector3(place, 0), null, setWorldPosition: true);
        var damage = boss.GetDamageData(false);
        (damage.minimumRadius, damage.maximumRadius, damage.damageFliers) = (BombRadius, BombRadius, true);
        (damage.source, damage.creditedTo) = (null, Game.player);
        Game.DamageMonstersInRadius(place, damage);
        GenEffect.IfNotNullKill(ref spawnedItem);
    }

    IEnumerator TossCR()
    {
        var landed = false;
        if (helper.Value is not { } tossing)
            yield break;
        tossing.onActionOrvAnimationClip = () =>
        {
            tossing.onActionOrvAnimationClip = null;
            Release(() => landed = true);
        };
        PlayAnimation(TOSS, walkingLeft);
        yield return Wait.Until(() => landed || dead);
    }

    void Release(Action landed)
    {
        if (currentBoss.OrNone() is not { } boss)
            return;
        var isBomb = currentData.item == GenEffectType.Bomb;
        var start = Place + currentData.itemSpawnOffset;
        var end = boss.monster.Position.Vec2() + (isBomb ? new Vector2(0, 0.5f) : currentData.itemLandOffset);
        CreateSpawnedItem(start, end, (start + end) / 2 + new Vector2(0, 2));
        if (spawnedItem.Value is not { } load)
            return;
        load.bezierPathFollow.onBezierPathFinished = () =>
        {
            landed();
            spawnedItem = default;
            if (isBomb && boss is GoblinQueenBoss batting)
            {
                batting.BumpBomb(load);
                return;
            }
            load.Kill();
            (boss as GoblinQueenBoss)?.EatFood();
        };
    }

    public void CreateSpawnedItem(Vector2 start, Vector2 end, Vector2 control)
    {
        var load = Game.CreateGenEffect(start, currentData.item, flipOnX: walkingLeft);
        spawnedItem = load;
        load.bezierPathFollow.SetFollowBezier(
            new BezierPathData
            {
                transform = load.Transform,
                startPosition = start,
                controlPoint = control,
                endPosition = end,
                speed = Game.Def.trunkDefs.trunkOrbSpeed,
                curve = Game.Def.curves.bezierThrow,
            }
        );
    }

    public void Kill()
    {
        GenEffect.IfNotNullKill(ref helper);
        GenEffect.IfNotNullKill(ref spawnedItem);
        dead = true;
    }

    bool IsOver =>
        currentBoss.OrNone() is not { } boss
        || boss != Game.currentBoss
        || boss.monster.CurHP <= 0
        || helper.Value is not { } effect
        || !effect.SpriteRenderer.Bounds.Intersects(CameraController.worldBounds);

    /// <summary>Removes dead goblins from the list, and returns true if any are left.</summary>
    public static bool UpdateAliveList(List<BossHelper> list)
    {
        list.RemoveAll(helper => helper.dead);
        return list.Count > 0;
    }

    public static void TickList(List<BossHelper> list)
    {
        for (var i = list.Count - 1; i >= 0; i--)
        {
            list[i].Tick();
            if (!list[i].IsOver)
                continue;
            list[i].Kill();
            list.RemoveAt(i);
        }
    }
}
