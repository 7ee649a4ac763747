namespace Emberway;

/// <summary>
/// A reference to something pooled that holds for its present life only: once it went back to its pool it counts as gone,
/// also when it is out again as something else.
/// </summary>
public readonly struct Living<T>(T? thing)
    where T : Component
{
    readonly T? thing = thing;
    readonly int life = thing.OrNone()?.Object.Life ?? 0;

    public T? Value => thing.Exists() && thing.Object.Life == life ? thing : null;

    public bool Exists => Value is not null;

    public bool Is(T? other) => other is not null && Value == other;

    /// <summary>So that a field of this kind simply takes what the pool gave.</summary>
    public static implicit operator Living<T>(T? thing) => new(thing);
}
