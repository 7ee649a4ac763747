namespace Emberway;

/// <summary>The calls to the game server. None of them holds the game up.</summary>
public static partial class V3ServerCalls
{
    /// <summary>Registers a new player.</summary>
    public static IEnumerator GetPlayerCodeCR()
    {
        yield break;
    }

    /// <summary>Asks for what is on offer today.</summary>
    public static IEnumerator LoadServerGameDataCR()
    {
        yield break;
    }
}
