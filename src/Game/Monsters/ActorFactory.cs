namespace Emberway;

/// <summary>Makes the actors of a run, and knows every monster that lives.</summary>
public static class ActorFactory
{
    const int MonsterLayer = 9;
    const float DropInSpread = 3;
    const float DropInPace = 0.2f;

    static readonly Stack<Monster> monsterStack = [];
    static readonly Dictionary<int, Monster> activeMonsters = [];
    static readonly Dictionary<(int, BossDef), BossHandler> loadedBosses = [];

    /// <summary>In the order in which they came.</summary>
    public static readonly List<Monster> activeMonsterList = [];

    /// <param name="alternateStateDef">Takes the place of the definition's own.</param>
    /// <param name="useActiveMonsterList">Without it the monster is only to be looked at: nobody ticks it, and it is never pooled.</param>
    /// <param name="alternatePalette">-1 keeps the definition's.</param>
    public static Monster? CreateMonster(
        MonsterDef def,
        int level,
        int spawnedAreaId,
        Vector3 worldPos,
        MonsterStateDef? alternateStateDef = null,
        bool useActiveMonsterList = true,
        bool disableRewards = false,
        int alternatePalette = -1,
        bool canBeElite = true
    )
    {
        if (ScreenDebug.disableMonsterSpawning && Game.state == GameState.Playing)
            return null;
        var monster = useActiveMonsterList ? Register(GetActiveMonster($"Monster_{def.id}")) : new SceneObject($"Monster_{def.id}").Add<Monster>();
        if (Game.currentStats is { } run)
        {
            if (Game.currentStartGameParams?.type == StartGameType.Raid)
                level = MapRaids.GetMonsterLevel();
            if (Game.InRush)
                Rushes.currentActiveRush!.ModifyMonsterLevel(ref level);
            run.sessionStats.monstersSpawned++;
            if (run.areaStats is { } area)
                area.totalSpawned++;
        }
        monster.Object.SetActive(true);
        monster.Object.Layer = MonsterLayer;
        monster.Transform.Position = worldPos;
        monster.SetMonsterAndLevel(def, level, spawnedAreaId, alternateStateDef, alternatePalette, canBeElite);
        monster.disableRewards = disableRewards;
        if (ScreenDebug.MonsterPalette is { } palette)
            monster.PlayPaletteAnim(palette);
        return monster;
    }

    static Monster Register(Monster monster)
    {
        activeMonsterList.Add(monster);
        activeMonsters.Add(monster.instanceId, monster);
        return monster;
    }

    static Monster GetActiveMonster(string name)
    {
        while (monsterStack.TryPop(out var waiting))
        {
            if (!waiting.Exists())
                continue;
            waiting.Object.Name = name;
            return waiting;
        }
        return new SceneObject(name).Add<Monster>();
    }

    /// <summary>Lets them drop in from the top of the screen, one after the other.</summary>
    public static IEnumerator CreateMonsters(int monsterId, int count, int level, int spawnedAreaId, bool canBeElite)
    {
        for (var i = 0; i < count; i++)
        {
            var place = CameraController.worldBounds.TopCenter().ModX(Rng.Range(-DropInSpread, DropInSpread));
            if (Game.Def.MonsterDefs.GetDefOfId(monsterId) is { } def)
                CreateMonster(def, level, spawnedAreaId, place, canBeElite: canBeElite);
            yield return new WaitUntil(DropInPace, Game.NotPaused);
        }
    }

    public static Monster? GetMonsterByInstanceID(int id) => activeMonsters.GetValueOrDefault(id);

    public static void DespawnMonster(Monster monster, int indexInActiveMonsterList)
    {
        monster.Cleanup();
        monster.DestroyHPBar();
        monster.DestroyStatusEffectBar();
        monster.Object.SetActive(false);
        monster.Object.EndLife();
        activeMonsters.Remove(monster.instanceId);
        activeMonsterList.RemoveAt(indexInActiveMonsterList);
        monsterStack.Push(monster);
    }

    /// <summary>A boss's handler is made once and kept for the next fight.</summary>
    public static BossHandler? GetBossFromDef(int id, BossDef bossDef, Transform parent)
    {
        if (!loadedBosses.TryGetValue((id, bossDef), out var handler) || !handler.Exists())
        {
            if (Game.LoadRes<SceneObject>(bossDef.bossHandler) is not { } template || Scene.Instantiate(template).Get<BossHandler>() is not { } made)
            {
                Log.Error($"There is no handler {bossDef.bossHandler} for the boss {id}");
                return null;
            }
            loadedBosses[(id, bossDef)] = handler = made;
        }
        handler.Awake();
        handler.Transform.SetParent(parent);
        handler.Transform.LocalPosition = Vector3.Zero;
        handler.Object.SetActive(true);
        return handler;
    }

    public static void KilledBoss(BossHandler? handler) => handler.SetActive(false);

    [StaticReset]
    public static void Reset()
    {
        monsterStack.Clear();
        activeMonsters.Clear();
        activeMonsterList.Clear();
        loadedBosses.Clear();
        currentOnScreenMonsters.Clear();
        currentMonsterSummonSequences.Clear();
    }

    public static Player CreatePlayer()
    {
        var template = Game.LoadRes<SceneObject>(Game.Def.playerPrefab) ?? throw new ContentException("tuning/GameDef.json", 0, "the hero has no template");
        return Scene.Instantiate(template).Get<Player>()!;
    }

    // The living monsters that the player sees, and what others ask about them.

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

    public static List<Monster> GetMonstersInRadius(Vector2 position, float radius) =>
        currentOnScreenMonsters.FindAll(monster =>
            monster.IsAlive() && Game.CircleWithinCircle(position, monster.ColliderCirclePosition.Vec2(), radius, monster.circleCollider.Radius)
        );

    public static bool HasMonstersInRadius(Vector2 position, float radius) =>
        currentOnScreenMonsters.Exists(monster =>
            monster.IsAlive() && Game.CircleWithinCircle(position, monster.Position.Vec2(), radius, monster.circleCollider.Radius)
        );

    public static bool HasMonstersThatCanDealDamage() => currentOnScreenMonsters.Exists(monster => monster.IsAlive() && monster.WillDoMeleeDmgToPlayer());

    public static void AddStatusEffectToMonstersInRange(StatusEffect statusEffect, Vector2 centerPos, float radius)
    {
        foreach (
            var monster in currentOnScreenMonsters.FindAll(monster =>
                monster.IsAlive() && Vector2.Distance(monster.Transform.Position.Vec2(), centerPos) <= radius
            )
        )
            monster.AddStatusEffect(statusEffect);
    }
}
