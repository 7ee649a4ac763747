namespace Emberway;

/// <summary>The waiting objects of one kind, by the name of their pool.</summary>
sealed class Pools<T>(Func<T, SceneObject?> objectOf)
    where T : class
{
    readonly Dictionary<string, List<T>> byName = [];

    /// <summary>Returns the object that has waited longest; destroyed ones are skipped.</summary>
    public T? Take(string name)
    {
        if (!byName.TryGetValue(name, out var waiting))
            return null;
        while (waiting.Count > 0)
        {
            var next = waiting[0];
            waiting.RemoveAt(0);
            if (objectOf(next).Exists())
                return next;
        }
        return null;
    }

    /// <summary>Deactivates the object and keeps it; a second call has no effect.</summary>
    public void Put(string name, T thing)
    {
        var item = objectOf(thing)!;
        item.SetActive(false);
        if (!byName.TryGetValue(name, out var waiting))
            byName[name] = waiting = [];
        if (waiting.Contains(thing))
            return;
        item.EndLife();
        waiting.Add(thing);
    }

    public void Remove(Predicate<T> test)
    {
        foreach (var waiting in byName.Values)
            waiting.RemoveAll(test);
    }

    public void Clear() => byName.Clear();
}
