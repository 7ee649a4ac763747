namespace Emberway;

/// <summary>Replaces <see cref="Bench"/> for a block that isn't measured at the moment; does nothing.</summary>
public sealed class Benchmark : IDisposable
{
    static readonly Benchmark Instance = new();

    public static Benchmark Block(string sampleName) => Instance;

    public void Dispose() { }
}
