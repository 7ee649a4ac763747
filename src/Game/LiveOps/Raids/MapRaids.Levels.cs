/*
 * Works out the monsters' level on the current raid floor from the raid's difficulty numbers.
 */
namespace Emberway;

public static partial class MapRaids
{
    /// <summary>Every floor's monsters are stronger than the last one's.</summary>
    public static int GetMonsterLevel()
    {
        if (Game.currentStartGameParams?.zone is not MapRaidDef || LiveOps.inst?.raid is not { } raid)
            return 1;
        var floors = currentFloor - 1;
        var steps = raid.difficultyStep > 0 ? MathF.Floor(floors / raid.difficultyStep) : 0;
        // With base 5, growth 1, step 5 and step growth 0.5, floor 11 gives (1 + 0.5 * 2) * 10 + 5
        // = 25.
        return (int)MathF.Round((raid.difficultyGrowth + raid.difficultyStepGrowth * steps) * floors + raid.difficultyBase);
    }
}
