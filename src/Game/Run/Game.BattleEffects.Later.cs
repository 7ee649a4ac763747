namespace Emberway;

/// <summary>Battle effects that have no body yet: calling one does nothing. Whoever writes it strikes it from this list.</summary>
public sealed partial class Game
{
    public static void SpawnStaticShock(Player playerSource, int level, bool fromWeaponSpecial) { }

    public static void SpawnQuake(Player playerSource, int level, int numRuptures, bool fromWeaponSpecial) { }
}
