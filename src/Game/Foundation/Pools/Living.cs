namespace Emberway;

/// <summary>
/// A reference to a pooled object that is valid for the object's present life only: after the object has returned to its pool the reference is empty,
/// even if the object is in use again.
/// </summary>
public readonly struct Living<T>(T? thing)
    where T : Component
{
    readonly T? thing = thing;
    readonly int life = thing.OrNone()?.Object.Life ?? 0;

    public T? Value => thing.Exists() && thing.Object.Life == life ? thing : null;

    public bool Exists => Value is not null;

    public bool Is(T? other) => other is not null && Value == other;

    /// <summary>Lets a field of this type be assigned directly from the pool.</summary>
    public static implicit operator Living<T>(T? thing) => new(thing);
}
