namespace Emberway;

/// <summary>
/// Keeps objects for reuse: monsters, effects and map sections by their template's name, plain objects and widgets by a name that the caller chooses.
/// The object that has waited longest is reused first.
/// </summary>
public static class ObjectPooling
{
    /// <summary>The parent for objects that callers move when they return them; null leaves them at the scene's root.</summary>
    public static Transform? objectPoolsTransform;

    static Pools<Component> componentPools = new(component => component.OrNone()?.Object);
    static Pools<SceneObject> gameObjectPools = new(item => item);
    static Pools<OrvCmp> orvCmpPools = new(widget => widget.gameObject);

    /// <summary>Clears all pools; the objects in them stay in the scene, inactive.</summary>
    public static void Initialize()
    {
        componentPools.Clear();
        gameObjectPools.Clear();
        orvCmpPools.Clear();
    }

    public static T? Spawn<T>(T template, Vector3 position, float rotation = 0)
        where T : Component
    {
        var taken = componentPools.Take(template.Name);
        if (taken is null)
            return Instantiate(template, position, rotation);
        Place(taken.Object, position, rotation);
        return taken as T;
    }

    public static SceneObject Spawn(SceneObject template, string name, Vector3 position, float rotation = 0, Transform? parent = null)
    {
        var taken = gameObjectPools.Take(name);
        if (taken is null)
            return Instantiate(template, position, rotation, parent);
        taken.Transform.SetParent(parent, false);
        Place(taken, position, rotation);
        return taken;
    }

    public static T? Spawn<T>(string name, SceneObject? template = null)
        where T : OrvCmp, new()
    {
        if (orvCmpPools.Take(name) is { } taken)
        {
            if (taken is T)
                taken.gameObject.SetActive(true);
            return taken as T;
        }
        var made = new T();
        if (template.Exists())
            made.Spawn(template);
        else
            made.Spawn();
        made.gameObject.SetActive(true);
        return made;
    }

    /// <summary>Creates that many new objects, by default directly in the pool.</summary>
    public static T[] SpawnFill<T>(T template, Vector3 position, float rotation, int count, bool asSpawned = false)
        where T : Component
    {
        var made = new T[count];
        for (var i = 0; i < count; i++)
        {
            made[i] = Instantiate(template, position, rotation);
            if (!asSpawned)
                Despawn(made[i]);
        }
        return made;
    }

    static T Instantiate<T>(T template, Vector3 position, float rotation)
        where T : Component
    {
        var made = Scene.Instantiate(template, position, rotation);
        Place(made.Object, position, rotation);
        return made;
    }

    static SceneObject Instantiate(SceneObject template, Vector3 position, float rotation, Transform? parent)
    {
        var made = Scene.Instantiate(template, position, rotation, parent);
        Place(made, position, rotation);
        return made;
    }

    static void Place(SceneObject item, Vector3 position, float rotation)
    {
        item.Transform.Position = position;
        item.Transform.Rotation = rotation;
        item.SetActive(true);
    }

    public static void Despawn(Component? instance)
    {
        if (instance.Exists())
            componentPools.Put(instance.Name, instance);
    }

    public static void Despawn(SceneObject? instance, string name)
    {
        if (instance.Exists())
            gameObjectPools.Put(name, instance);
    }

    public static void Despawn(OrvCmp? instance, string name)
    {
        if (instance is not null && instance.gameObject.Exists())
            orvCmpPools.Put(name, instance);
    }

    /// <summary>Returns the object to its pool after that many seconds, unless it was returned or reused before.</summary>
    public static Routine DespawnDelay(Component component, float seconds) => Game.StartCR(DespawnLater(new Living<Component>(component), seconds));

    static IEnumerator DespawnLater(Living<Component> component, float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (component.Value is { } still && still.Object.ActiveSelf)
            Despawn(still);
    }

    /// <summary>Destroys the waiting components that match the condition.</summary>
    public static void DestroyAll(Predicate<Component> test) =>
        componentPools.Remove(component =>
        {
            if (!component.Exists() || !test(component))
                return false;
            Game.DestroyIt(component.Object);
            return true;
        });

    [StaticReset]
    public static void Reset()
    {
        Initialize();
        objectPoolsTransform = null;
    }
}
