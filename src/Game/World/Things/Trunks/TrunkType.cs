namespace Emberway;

public enum TrunkType
{
    Normal = 0,
}
