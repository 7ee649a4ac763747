namespace Emberway;

/// <summary>Tells about a minigame or a dungeon.</summary>
public sealed class CmpGameInfo : OrvCmp
{
    public enum Type
    {
        MiniGame = 0,
        Dungeon = 1,
    }
}
