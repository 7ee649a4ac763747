namespace Emberway;

public sealed partial class Game
{
    /// <summary>The gift for logging in is due. Whoever shows it takes the flag back.</summary>
    public static bool RUN_DAILY_LOGIN;
}
