using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>What the game holds at a moment. Read at like moments, none of it may go on growing.</summary>
/// <param name="Held">Bytes, after a collection.</param>
/// <param name="Objects">Scene objects, also those that rest in pools.</param>
public readonly record struct Gauge(long Held, int Objects, int Routines)
{
    public static Gauge Read() => new(GC.GetTotalMemory(true), Scene.Roots.Sum(root => root.GetAllInChildren<Transform>().Count), Engine.Routines.Count);

    public override string ToString() => $"{Held / 1e6:0.0} MB in {Objects} objects, {Routines} routines";
}
