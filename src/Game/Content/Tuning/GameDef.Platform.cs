namespace Emberway;

public sealed partial class GameDef
{
    /// <summary>Where the other games of the makers are shown; empty while there is no such page.</summary>
    public string gamesPage = "";

    // The same for what the options lead to.
    public string privacyPage = "";
    public string termsPage = "";
    public string supportAddress = "";
}
