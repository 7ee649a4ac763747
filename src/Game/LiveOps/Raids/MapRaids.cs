namespace Emberway;

/// <summary>How far the present raid has come.</summary>
public static partial class MapRaids
{
    public static int currentFloor;
}
