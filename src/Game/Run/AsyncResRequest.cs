namespace Emberway;

/// <summary>Something that is loaded while the game goes on.</summary>
public sealed class AsyncResRequest(Func<object?> load, Action<object?>? onLoaded)
{
    public readonly double startTime = Clock.RealTime;
    public readonly Action<object?>? onLoaded = onLoaded;

    /// <summary>None until it is there.</summary>
    public object? value;

    public void Load() => value = load();
}
