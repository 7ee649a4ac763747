namespace Emberway;

/// <summary>The looks, movement and damage of a hazard.</summary>
public sealed class MovingHazardArgs
{
    public GenEffectType type = GenEffectType.None;

    /// <summary>The hit area in world units, relative to the effect's position.</summary>
    public Vector2 damageBox;
    public Vector2 damageOffset;

    /// <summary>The speed in units per second.</summary>
    public float moveSpeed;

    /// <summary>The hazard waits at the end of its path until it is sent back.</summary>
    public bool comesBack;
}

/// <summary>
/// A hazard that a boss sends across the arena: a wolf, a bird or a cloud. It moves in a straight line and hits the hero at most once in each
/// direction. The boss keeps a list of its hazards and ticks them.
/// </summary>
public sealed class MovingHazard
{
    const float Arrived = 0.01f;

    public readonly MovingHazardArgs args;
    public readonly Transform transform;
    public readonly DamageData? damageData;
    public readonly StatusEffect? statusEffect;
    public Vector2 startPos;
    public Vector2 endPos;
    public bool dealtDamage;
    public bool dead;
    public bool goingBack;
    public bool atEnd;
    public Bounds damageBounds;

    Living<GenEffect> visual;

    public MovingHazard(MovingHazardArgs args, DamageData? damage, Vector2 startPos, Vector2 endPos, StatusEffect? statusEffect = null)
    {
        (this.args, damageData, this.startPos, this.endPos, this.statusEffect) = (args, damage, startPos, endPos, statusEffect);
        var effect = Game.CreateGenEffect(startPos, args.type);
        (visual, transform) = (effect, effect.Transform);
        PlaceBox();
    }

    void PlaceBox() => damageBounds = Bounds.FromSize(new Vector3(transform.Position.Vec2() + args.damageOffset, 0), new Vector3(args.damageBox, 0));

    public void Tick(float dt)
    {
        if (!visual.Exists)
        {
            dead = true;
            return;
        }
        transform.Position = new Vector3(transform.Position.Vec2().MoveTowards(endPos, args.moveSpeed * dt), 0);
        PlaceBox();
        if (Vector2.Distance(transform.Position.Vec2(), endPos) <= Arrived)
        {
            dead = !args.comesBack || goingBack;
            atEnd = !dead;
        }
        if (!dealtDamage && Game.player.OrNone() is { } hero && damageBounds.Intersects(hero.ColliderBounds))
            Strike(hero);
    }

    void Strike(Player hero)
    {
        dealtDamage = true;
        if (damageData is not null)
            hero.TakeDamage(damageData.Clone(), null);
        if (statusEffect is not null)
            hero.AddStatusEffect(statusEffect);
    }

    /// <summary>Sends the hazard back to its start. It can hit once more on the way.</summary>
    public void GoHome()
    {
        if (!args.comesBack || !atEnd)
            return;
        (goingBack, atEnd, dealtDamage, endPos) = (true, false, false, startPos);
        transform.LocalScale = new Vector3(transform.LocalScale.X, -1, 1);
    }

    public void Kill() => GenEffect.IfNotNullKill(ref visual);

    /// <summary>All hazards are removed when their boss dies.</summary>
    public static void TickList(List<MovingHazard> list, float dt, Monster monster)
    {
        if (!monster.IsAlive())
        {
            KillList(list);
            return;
        }
        for (var i = list.Count - 1; i >= 0; i--)
        {
            list[i].Tick(dt);
            // When a hazard kills the hero, the whole list is cleared at once.
            if (i >= list.Count)
                return;
            if (!list[i].dead)
                continue;
            list[i].Kill();
            list.RemoveAt(i);
        }
    }

    public static void KillList(List<MovingHazard> list)
    {
        foreach (var hazard in list)
            hazard.Kill();
        list.Clear();
    }
}
