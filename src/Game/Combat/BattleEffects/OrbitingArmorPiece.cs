namespace Emberway;

/// <summary>One piece of an armour that circles the hero.</summary>
public sealed class OrbitingArmorPiece(GenEffect shown, float hp, int positionIndex)
{
    const float COLLISION_RADIUS = 0.3f;
    const string EnemyTag = "enemy";

    static readonly Vector2 BLADE_ARMOR_COLLISION_SIZE = new(1, 0.3f);

    public readonly int positionIndex = positionIndex;
    public float hp = hp;

    readonly Living<GenEffect> effect = shown;
    readonly float radius = shown.currentDef?.colliderRadius ?? 0;
    Vector2 place;
    float currentAngle;

    /// <summary>Monsters that touch the piece now: each is hit again only after it has left.</summary>
    HashSet<Monster> currentFrameCollidedMonsters = [];
    HashSet<Monster> previousFrameCollidedMonsters = [];

    public bool Exists => effect.Exists;

    /// <param name="turns">The piece's long side points away from the centre.</param>
    public void Place(Vector2 place, Vector2 center, bool turns)
    {
        this.place = place;
        if (effect.Value is not { } shown)
            return;
        shown.Transform.Position = new Vector3(place, 0);
        if (turns)
            shown.Transform.Rotation = currentAngle = MathF.Atan2(place.Y - center.Y, place.X - center.X) * 180 / MathF.PI;
    }

    public bool IsReachedBy(Monster monster) => monster.WillDealDamage(new Vector3(place, 0), radius);

    public List<Monster> Touched() => ActorFactory.GetMonstersInRadius(place, COLLISION_RADIUS);

    /// <summary>Blocks enemy shots; those of a raid's boss pass through.</summary>
    public void TakeShots()
    {
        foreach (var shot in EnemyProjectileManager.currentProjectiles)
        {
            if (shot.dead || !shot.Touches(place, radius))
                continue;
            if (shot.currentDef.type == EnemyProjectileType.RaiderBossProjectile)
            {
                hp = 0;
                continue;
            }
            hp -= shot.curDamageData.amount;
            shot.Kill();
        }
    }

    /// <summary>Hits the monsters that newly touch the piece; returns their number.</summary>
    public int Cut(DamageData damage)
    {
        (previousFrameCollidedMonsters, currentFrameCollidedMonsters) = (currentFrameCollidedMonsters, previousFrameCollidedMonsters);
        currentFrameCollidedMonsters.Clear();
        var hits = 0;
        var found = Physics.OverlapBox(place, BLADE_ARMOR_COLLISION_SIZE, currentAngle, Game.genericCollisionHits, Physics.AllLayers, EnemyTag);
        for (var i = 0; i < found; i++)
        {
            if (ActorFactory.GetMonsterByInstanceID(Game.genericCollisionHits[i].Object.InstanceId) is not { } monster || !monster.IsAlive())
                continue;
            if (!currentFrameCollidedMonsters.Add(monster) || previousFrameCollidedMonsters.Contains(monster))
                continue;
            monster.TakeDamage(damage.Clone(), null);
            hits++;
        }
        return hits;
    }

    public void Kill() => GenEffect.IfNotNullKill(effect.Value);
}
