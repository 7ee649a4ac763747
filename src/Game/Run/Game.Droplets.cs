namespace Emberway;

/// <summary>The droplets of the run.</summary>
public sealed partial class Game
{
    /// <summary>In the order in which they were made.</summary>
    public static readonly List<LootDroplet> currentDroplets = [];

    /// <summary>None, and a complaint, for a type that the content doesn't describe.</summary>
    public static LootDroplet? CreateDroplet(Vector3 position, LootItemTypes dropletType, int areaId = -1)
    {
        if (MakeDroplet(position, dropletType, areaId) is not { } droplet)
            return null;
        currentDroplets.Add(droplet);
        return droplet;
    }

    static LootDroplet? MakeDroplet(Vector3 position, LootItemTypes dropletType, int areaId)
    {
        var defs = Def.dropletDefs;
        if (defs.GetDef(dropletType) is null || defs.dropletTemplate is null)
        {
            Log.Error($"There is no droplet {dropletType}");
            return null;
        }
        var droplet = ObjectPooling.Spawn(defs.dropletTemplate, position)!;
        droplet.Init(dropletType, areaId);
        return droplet;
    }

    public static LootDroplet? CreateGoldDroplet(Vector3 position, int areaId, int gold)
    {
        var droplet = CreateDroplet(position, LootItemTypes.goldDroplet, areaId);
        droplet?.overrideGoldAmount(gold);
        return droplet;
    }

    public static LootDroplet? CreateGearDroplet(Vector3 position, GearInstance gear, int areaId)
    {
        var droplet = CreateDroplet(position, LootItemTypes.gearDroplet, areaId);
        droplet?.InitGearDroplet(gear);
        return droplet;
    }

    public static LootDroplet? CreateChestDroplet(Vector3 position, ChestInst chest, int areaId)
    {
        var droplet = CreateDroplet(position, LootItemTypes.chestDroplet, areaId);
        droplet?.InitChestDroplet(chest);
        return droplet;
    }

    public static LootDroplet? CreateGenericDroplet(Vector3 position, ILootDrop lootDrop, LootItemTypes lootItemTypes, int areaId, bool forceShow = false)
    {
        if (CreateDroplet(position, lootItemTypes, areaId) is not { } droplet)
            return null;
        droplet.forceShow = forceShow;
        droplet.InitDropletLookFromDefIcon(lootDrop);
        return droplet;
    }

    public static LootDroplet? CreateDropletWithRandomVariant(Vector3 position, LootItemTypes dropletType, int areaId, float randOffset)
    {
        var droplet = CreateDroplet(Scattered(position, randOffset), dropletType, areaId);
        droplet?.PlayRandomIdleClip();
        return droplet;
    }

    static Vector3 Scattered(Vector3 position, float offset) => position + new Vector3(Rng.Range(-offset, offset), Rng.Range(-offset, offset), 0);

    /// <summary>One of each variant, both ends included.</summary>
    public static List<LootDroplet> CreateDropletsVariantRange(Vector3 position, LootItemTypes dropletType, int areaId, int startIndex, int endIndex, float randOffset, Transform? parent = null)
    {
        var made = new List<LootDroplet>();
        for (var index = startIndex; index <= endIndex; index++)
        {
            if (CreateDroplet(Scattered(position, randOffset), dropletType, areaId) is not { } droplet)
                break;
            if (parent is not null)
                droplet.Transform.SetParent(parent);
            droplet.PlayIdleClipVariantIndex(index);
            made.Add(droplet);
        }
        return made;
    }

    public static List<LootDroplet> CreateDropletsAllVariants(Vector3 position, LootItemTypes dropletType, int areaId, float randOffset, Transform? parent = null) =>
        CreateDropletsVariantRange(position, dropletType, areaId, 0, (Def.dropletDefs.GetDef(dropletType)?.idleClipVariations.Count ?? 0) - 1, randOffset, parent);

    public static void CreateRandomPebble(Vector3 position, int count)
    {
        for (; count > 0; count--)
            CreateDroplet(position.ModXY(Rng.Range(-0.5f, 0.5f), Rng.Range(-0.5f, 0.5f)), LootDroplet.pebbles.RandElement());
    }

    /// <summary>One after another.</summary>
    public static void CreateDropletBurst(Vector3 pos, int amount, LootItemTypes type, int areaId, float minDelay = 0, float maxDelay = 1) =>
        StartRunCR(CreateDropletBurstCR(pos, amount, type, areaId, minDelay, maxDelay));

    static IEnumerator CreateDropletBurstCR(Vector3 pos, int amount, LootItemTypes type, int areaId, float minDelay, float maxDelay)
    {
        for (; amount > 0; amount--)
        {
            CreateDroplet(pos, type, areaId);
            yield return Wait.Seconds(Rng.Range(minDelay, maxDelay));
        }
    }

    public static void UpdateLootDroplets(float dt)
    {
        for (var i = 0; i < currentDroplets.Count; i++)
        {
            var droplet = currentDroplets[i];
            if (droplet.state != LootDropletState.Dead)
            {
                droplet.Tick(dt);
                continue;
            }
            currentDroplets.RemoveAt(i--);
            Release(droplet);
        }
    }

    static void Release(LootDroplet droplet)
    {
        droplet.Transform.SetParent(null);
        droplet.Cleanup();
        ObjectPooling.Despawn(droplet);
    }

    public static void ClearDroplets()
    {
        foreach (var droplet in currentDroplets)
            Release(droplet);
        currentDroplets.Clear();
        lootDroplets.Clear();
    }
}
