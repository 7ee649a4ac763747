/*
 * Runs one flying helper from its creation to its removal, driven by Tick and by the callbacks of
 * its animation clips. Tick steers it towards targetPos, then gathers projectile and slash damage,
 * which is passed on to the current boss and taken off currentHP. The state field arbitrates:
 * movement happens in WANDERING, while a spell or a bite holds CASTING until its clips finish and
 * a new target is picked. Kill and Vanish end it, and late callbacks check the state before they
 * act.
 */
namespace Emberway;

/// <summary>The necromancer's flying book. It hovers, spits pages and dives at the hero. Damage to the book also damages the necromancer.</summary>
public sealed class NecroHelper
{
    public enum State
    {
        WANDERING = 0,
        DYING = 1,
        DEAD = 2,
        /// <summary>
        /// Covers both a spell and a bite. Movement stops in this state, but hits still count.
        /// </summary>
        CASTING = 3,
    }

    const int RESPAWN = 0;
    const int IDLE = 1;
    const int DEATH = 2;
    const int PROJ_START = 3;
    const int PROJ_LOOP = 4;
    const int PROJ_END = 5;
    const int BITE = 6;

    const float Arrived = 0.1f;

    readonly NecroHelperData data;
    readonly BossHandler? currentBoss;
    readonly Vector3 centerLanePos;
    Living<GenEffect> visual;

    public State state = State.WANDERING;
    /// <summary>
    /// Set by a hit during CASTING and cleared when Cast starts. A hit during a bite sets it too,
    /// but EndBite does not read it.
    /// </summary>
    bool interupted;
    bool initialized;
    int hitId;
    Bounds wanderBounds;
    Vector2 targetPos;
    Vector2 currentVelocity;
    int guarenteedPlayerPosCount;
    bool goingToPlayer;
    bool runningFromPlayer;
    float currentHP;

    public NecroHelper(NecroHelperData data, Vector2 spawnPos, int level)
    {
        this.data = data;
        currentBoss = Game.currentBoss;
        var body = Game.CreateGenEffect(spawnPos, GenEffectType.NecroBook);
        visual = body;
        body.AddRandomClips();
        // Until the first IDLE pass after RESPAWN reports its end, Tick and Cast do nothing, so
        // the book can neither move nor be hit.
        PlayClips(RESPAWN, IDLE, () => initialized = true);
        // With the default values, level 1 gives 10 and level 5 gives 10 + 1 * 4 = 14.
        currentHP = data.hpBase + data.hpGrowth * (level - 1);
        Game.player.GetPlayerLanePositions(out _, out centerLanePos, out _);
        FollowHero();
        guarenteedPlayerPosCount = data.moveToPlayerCount;
        SetWanderPos();
    }

    Vector2 Place => visual.Value?.Transform.Position.Vec2() ?? targetPos;

    Vector3 Middle => new(Place + data.colliderOffset, 0);

    public Vector2 ShootPos => Place + data.projectileShootPos;

    bool IsGone => state is State.DYING or State.DEAD;

    void FollowHero() =>
        wanderBounds = Bounds.FromSize(new Vector3(centerLanePos.X, Game.player.CenterPos.Y + data.wanderCenter.Y, 0), new Vector3(data.wanderSize, 0));

    /// <summary>Usually a place above the hero; at regular intervals one of the hero's lanes.</summary>
    public void SetWanderPos()
    {
        // With moveToPlayerCount 2 the counter runs 2, 1, 0: two hover goals, then the hero. The
        // refill to 2 drops at once to 1, so from then on one hover goal lies between two dives.
        goingToPlayer = guarenteedPlayerPosCount < 1;
        if (goingToPlayer)
            guarenteedPlayerPosCount = data.moveToPlayerCount;
        targetPos = goingToPlayer ? Game.player.RandomPlayerLanePos().Vec2() with { Y = wanderBounds.Min.Y } : wanderBounds.RandomPointWithinUpperBounds();
        guarenteedPlayerPosCount--;
    }

    public void Tick(float dt)
    {
        if (IsGone || !initialized || visual.Value is not { } body)
            return;
        FollowHero();
        if (state == State.WANDERING)
            Wander(body, dt);
        var damage = OnProjectileHit() + PlayerSlashCheck();
        if (damage > 0)
            ApplyDamage(body, damage);
    }

    void Wander(GenEffect body, float dt)
    {
        if (Vector2.Distance(Place, targetPos) < Arrived)
        {
            runningFromPlayer = false;
            if (goingToPlayer)
            {
                state = State.CASTING;
                PlayClip(BITE, EndBite);
                return;
            }
            SetWanderPos();
        }
        var (time, speed) = goingToPlayer || runningFromPlayer ? (data.goToPlayerSmoothTime, data.goToPlayerSpeed) : (data.wanderSmoothTime, data.wanderSpeed);
        body.Transform.Position = new Vector3(Drift(time, speed, dt), 0);
    }

    /// <summary>Moves towards the goal with smooth acceleration and braking.</summary>
    Vector2 Drift(float smoothTime, float maxSpeed, float dt)
    {
        // With smoothTime 1, maxSpeed 1, dt 0.1 and a start from rest 5 units away, change is cut
        // to length 1, pull is 2, rest is about 0.819, and the step covers about 0.017 units. The
        // floor of 0.0001 keeps pull finite.
        var pull = 2 / MathF.Max(smoothTime, 0.0001f);
        var way = pull * dt;
        var rest = 1 / (1 + way + 0.48f * way * way + 0.235f * way * way * way);
        var change = Place - targetPos;
        var farthest = maxSpeed * smoothTime;
        if (change.Length() > farthest)
            change *= farthest / change.Length();
        var goal = Place - change;
        var push = (currentVelocity + pull * change) * dt;
        currentVelocity = (currentVelocity - pull * push) * rest;
        return goal + (change + push) * rest;
    }

    void EndBite()
    {
        // Kill or Vanish may have come during the clip; without this check the book would bite and
        // fly on after its death.
        if (state != State.CASTING)
            return;
        Game.DamagePlayersInRadius(Place + data.bitePosOffset, data.biteRadius, currentBoss.OrNone()?.monster, data.biteDamage.Clone());
        state = State.WANDERING;
        PlayClip(IDLE);
        SetWanderPos();
        runningFromPlayer = true;
    }

    void ApplyDamage(GenEffect body, float damage)
    {
        // The label shows a rounded figure, but currentHP loses the exact one: 2.5 is shown as 2
        // and costs 2.5. Reaching exactly 0 kills.
        currentHP -= damage;
        Game.CreateDamageLabel(Middle, MathF.Round(damage), DamageFontType.Normal);
        body.orvSpriteMain.Highlight(data.onDamageHighlight);
        if (state == State.CASTING)
        {
            interupted = true;
            Routines.Start(Utils.TweenRoutines.Shake(body.Transform, data.interuptShakeAmount, 12, data.interuptShakeTime), body.Object);
        }
        if (currentHP <= 0)
            Kill();
    }

    /// <summary>When several projectiles hit, only the last one counts.</summary>
    float OnProjectileHit()
    {
        if (Game.ActivePlayerProjectilesHit(Middle, data.colliderRadius) is not [.., var shot])
            return 0;
        var damage = shot.damageData;
        currentBoss.OrNone()?.monster.TakeDamage(damage.Clone(), null);
        shot.DestroyWithHitEffect(shot.ProjectileTransform.Position.Vec2());
        // The book loses the shot's plain amount, with no defence counted, even when there is no
        // boss to share it.
        return damage.amount;
    }

    float PlayerSlashCheck()
    {
        if (!Game.HitWithPlayerWeapon(Middle, data.colliderRadius, hitId, out hitId))
            return 0;
        if (currentBoss.OrNone()?.monster is not { } reader)
            return 0;
        var damage = new DamageData { amount = Game.player.GetFinalWeaponDamage(reader), source = Game.player };
        if (!reader.IsAlive())
            return damage.amount;
        // The book is as tough as its reader.
        var taken = Actor.DamageCalculation(
            damage,
            reader.GetAttributeValue(Attrib.Defense),
            reader.GetAttributeValue(Attrib.MagicDefense),
            reader.GetOverallDamageModifier(damage, Game.player)
        );
        // The reader is handed the damage itself, not the calculated figure that the book loses.
        reader.TakeDamage(damage.Clone(), null);
        return taken;
    }

    /// <summary>The book only casts while it is hovering. A hit cancels the spell.</summary>
    public void Cast(Action? onCast)
    {
        if (state != State.WANDERING || !initialized || goingToPlayer || runningFromPlayer)
            return;
        (state, interupted) = (State.CASTING, false);
        PlayClips(PROJ_START, PROJ_LOOP, () =>
        {
            // Kill may strike between clips. Without the checks here and below, PROJ_END would
            // replace the DEATH clip and the state would return to WANDERING.
            if (IsGone)
                return;
            // An interrupted spell still plays PROJ_END; only onCast is skipped.
            if (!interupted)
                onCast?.Invoke();
            PlayClip(PROJ_END, () =>
            {
                if (IsGone)
                    return;
                PlayClip(IDLE);
                state = State.WANDERING;
                SetWanderPos();
            });
        });
    }

    /// <summary>
    /// Without a visual nothing plays and onFinished is not called.
    /// </summary>
    void PlayClip(int clip, Action? onFinished = null) => visual.Value?.PlayClipIndex(clip, onAnimationFinished: onFinished);

    void PlayClips(int first, int second, Action? onFinished) => PlayClip(first, () =>
        {
            if (!IsGone)
                PlayClip(second, onFinished);
        });

    public void Kill()
    {
        if (IsGone)
            return;
        state = State.DYING;
        PlayClip(DEATH, Vanish);
    }

    /// <summary>Removes the book at once, without an animation.</summary>
    public void Vanish()
    {
        GenEffect.IfNotNullKill(ref visual);
        state = State.DEAD;
    }
}
