namespace Emberway;

/// <summary>An object that is loaded in the background.</summary>
public sealed class AsyncResRequest(Func<object?> load, Action<object?>? onLoaded)
{
    public readonly double startTime = Clock.RealTime;
    public readonly Action<object?>? onLoaded = onLoaded;

    /// <summary>Null until the object is loaded.</summary>
    public object? value;

    public void Load() => value = load();
}
