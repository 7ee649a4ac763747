namespace Emberway;

/// <summary>The state that decides what a step does, and who holds a run still.</summary>
public sealed partial class Game
{
    static readonly List<PauseToken> pauses = [];

    public static GameState state = GameState.Loading;
    public static GameFocus focus = GameFocus.MainMenu;

    public static bool IsPaused() => state == GameState.Paused;

    public static bool NotPaused() => state != GameState.Paused;

    /// <summary>A run that somebody still holds with <see cref="Pause"/> stays paused, whoever wants it to go on.</summary>
    public static void SetGameState(GameState newState) => state = newState == GameState.Playing && pauses.Count > 0 ? GameState.Paused : newState;

    /// <summary>
    /// Holds the run still until the token is disposed; it goes on when nobody holds one any more. In a routine write
    /// <c>using var pause = Game.Pause("dialogue")</c>: it ends with the routine, however that ends.
    /// </summary>
    public static IDisposable Pause(string owner)
    {
        var token = new PauseToken(owner);
        pauses.Add(token);
        if (state == GameState.Playing)
            state = GameState.Paused;
        return token;
    }

    /// <summary>Who holds the run still, for the log and the developer's screen.</summary>
    public static IEnumerable<string> PausedBy => pauses.Select(token => token.Owner);

    sealed class PauseToken(string owner) : IDisposable
    {
        public string Owner { get; } = owner;

        public void Dispose()
        {
            if (pauses.Remove(this) && pauses.Count == 0 && IsPaused())
                SetGameState(GameState.Playing);
        }
    }
}
