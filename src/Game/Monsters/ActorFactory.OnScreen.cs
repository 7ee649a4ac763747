namespace Emberway;

/// <summary>The living monsters that the player sees, and what others ask about them.</summary>
public static partial class ActorFactory
{
    public static readonly List<Monster> currentOnScreenMonsters = [];

    /// <summary>Of each kind there is one at a time.</summary>
    public static readonly List<MonsterSummon> currentMonsterSummonSequences = [];

    /// <summary>Once a step: monsters that come later in it join at the next.</summary>
    public static void UpdateActiveMonstersOnScreen()
    {
        currentOnScreenMonsters.Clear();
        currentMonsterSummonSequences.Clear();
        foreach (var monster in activeMonsterList)
        {
            if (monster.IsAlive() && monster.spriteRenderer.Bounds.Intersects(CameraController.worldBounds))
                currentOnScreenMonsters.Add(monster);
            if (monster.inSummonCycle)
                currentMonsterSummonSequences.Add(monster.monsterDef.summonCycle);
        }
    }

    /// <summary>The nearest first, those among them that are just dying included.</summary>
    public static List<KeyValuePair<Monster, float>> GetOnScreenMonstersClosestToPlayer(Vector3 playerPosition, float maxDist)
    {
        var found = new List<KeyValuePair<Monster, float>>();
        foreach (var monster in activeMonsterList)
        {
            var distance = Vector3.Distance(monster.Transform.Position, playerPosition);
            if (distance < maxDist && CameraController.worldBounds.Contains(monster.Transform.Position))
                found.Add(new(monster, distance));
        }
        found.Sort(SortMonsters);
        return found;
    }

    public static int SortMonsters(KeyValuePair<Monster, float> a, KeyValuePair<Monster, float> b) => a.Value.CompareTo(b.Value);

    public static Monster? RandomActiveMonsterOnScreen(Predicate<Monster>? predicate = null) =>
        (predicate is null ? currentOnScreenMonsters : currentOnScreenMonsters.FindAll(predicate)).RandElement();

    /// <summary>True when the array is full; else it holds those that were found.</summary>
    public static bool TryGetActiveMonsterCollection(Monster[]? array, Predicate<Monster> predicate)
    {
        if (array is not { Length: > 0 })
            return false;
        var count = 0;
        foreach (var monster in currentOnScreenMonsters)
        {
            if (!predicate(monster))
                continue;
            array[count++] = monster;
            if (count == array.Length)
                return true;
        }
        return false;
    }

    public static bool TryGetActiveMonsterCollection(ref List<Monster>? list, Predicate<Monster>? predicate)
    {
        list ??= [];
        list.Clear();
        foreach (var monster in currentOnScreenMonsters)
        {
            if (predicate?.Invoke(monster) != false)
                list.Add(monster);
        }
        return list.Count > 0;
    }

    public static void KillAllActiveMonsters(Predicate<Monster>? predicate = null)
    {
        foreach (var monster in currentOnScreenMonsters.FindAll(predicate ?? (_ => true)))
            monster.InstaKill();
    }

    public static List<Monster> GetMonstersInRadius(Vector2 position, float radius) => currentOnScreenMonsters.FindAll(monster =>
        monster.IsAlive() && Game.CircleWithinCircle(position, monster.ColliderCirclePosition.Vec2(), radius, monster.circleCollider.Radius));

    public static bool HasMonstersInRadius(Vector2 position, float radius) => currentOnScreenMonsters.Exists(monster =>
        monster.IsAlive() && Game.CircleWithinCircle(position, monster.Position.Vec2(), radius, monster.circleCollider.Radius));

    public static bool HasMonstersThatCanDealDamage() => currentOnScreenMonsters.Exists(monster => monster.IsAlive() && monster.WillDoMeleeDmgToPlayer());

    public static void AddStatusEffectToMonstersInRange(StatusEffect statusEffect, Vector2 centerPos, float radius)
    {
        foreach (var monster in currentOnScreenMonsters.FindAll(monster => monster.IsAlive() && Vector2.Distance(monster.Transform.Position.Vec2(), centerPos) <= radius))
            monster.AddStatusEffect(statusEffect);
    }
}
