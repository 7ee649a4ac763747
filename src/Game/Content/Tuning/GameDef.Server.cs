namespace Emberway;

public sealed partial class GameDef
{
    /// <summary>Where the live server is. Empty: the game answers itself.</summary>
    public string gameServerUrl = "";

    /// <summary>Nobody answers anything, to see how the game fares then.</summary>
    public bool withoutServer;
}
