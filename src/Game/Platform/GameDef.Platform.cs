namespace Emberway;

public sealed partial class GameDef
{
    /// <summary>Where the other games of the makers are shown; empty while there is no such page.</summary>
    public string gamesPage = "";
}
