using Emberway.Engine;

namespace Emberway.Tests.Platform;

/// <summary>Records the events that the game reports, with their data, until it is disposed of.</summary>
public sealed class Moments : IDisposable
{
    const string Mark = "[Analytics] ";

    public Moments() => Log.Written += Note;

    public List<string> Told { get; } = [];

    /// <summary>The names of all recorded events that start with this text, in order.</summary>
    public string Named(string start) =>
        string.Join(" ", Told.Where(moment => moment.StartsWith(start, StringComparison.Ordinal)).Select(moment => moment.Split(' ')[0]));

    public void Dispose() => Log.Written -= Note;

    void Note(LogLevel level, string message)
    {
        if (message.StartsWith(Mark, StringComparison.Ordinal))
            Told.Add(message[Mark.Length..]);
    }
}
