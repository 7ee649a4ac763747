namespace Emberway.Engine;

/// <summary>Whoever plays a sequence holds clicks back meanwhile; they come back when nobody does any more.</summary>
public static partial class UIPointer
{
    static readonly List<Token> blockers = [];

    public static bool Blocked => blockers.Count > 0;

    /// <summary>Who holds clicks back, for the log and the developer's screen.</summary>
    public static IEnumerable<string> Blockers => blockers.Select(token => token.Owner);

    /// <summary>
    /// No widget answers until the token is disposed. In a routine write <c>using var block = UIPointer.Block("launch")</c>: it
    /// ends with the routine, however that ends.
    /// </summary>
    public static IDisposable Block(string owner)
    {
        var token = new Token(owner);
        blockers.Add(token);
        return token;
    }

    sealed class Token(string owner) : IDisposable
    {
        public string Owner { get; } = owner;

        public void Dispose() => blockers.Remove(this);
    }
}
