using Emberway.Engine;

namespace Emberway.Tests.Platform;

/// <summary>The moments that the game reports while somebody listens, with what it says about each.</summary>
public sealed class Moments : IDisposable
{
    const string Mark = "[Analytics] ";

    public Moments() => Log.Written += Note;

    public List<string> Told { get; } = [];

    /// <summary>The names, in their order, of those that begin so.</summary>
    public string Named(string start) => string.Join(" ", Told.Where(moment => moment.StartsWith(start)).Select(moment => moment.Split(' ')[0]));

    public void Dispose() => Log.Written -= Note;

    void Note(LogLevel level, string message)
    {
        if (message.StartsWith(Mark))
            Told.Add(message[Mark.Length..]);
    }
}
