namespace Emberway;

/// <summary>In place of <see cref="Bench"/>, marks a block that isn't timed now, and costs nothing.</summary>
public sealed class Benchmark : IDisposable
{
    static readonly Benchmark Instance = new();

    public static Benchmark Block(string sampleName) => Instance;

    public void Dispose() { }
}
