using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>The game's memory use at one moment. Measured in comparable situations, none of the values may keep growing.</summary>
/// <param name="Held">Bytes in use after a garbage collection.</param>
/// <param name="Objects">Scene objects, including the unused ones in pools.</param>
public readonly record struct Gauge(long Held, int Objects, int Routines)
{
    public static Gauge Read() => new(GC.GetTotalMemory(true), Scene.Roots.Sum(root => root.GetAllInChildren<Transform>().Count), Engine.Routines.Count);

    public override string ToString() => $"{Held / 1e6:0.0} MB in {Objects} objects, {Routines} routines";
}
