namespace Emberway;

/// <summary>The steps of the tutorial, as they are named in the metrics.</summary>
public enum FtueStep
{
    P0_NewPlayer = 0,
    P0_CreatedCharacter = 1,
    P0_EmberDialog_0_0 = 2,
    P0_EmberDialog_0_1 = 3,
    P0_EmberDialog_0_2 = 4,
    P0_FadedIn = 5,
    P0_EmberDialog_1_0 = 6,
    P0_EmberDialog_1_1 = 7,
    P0_EmberMerged = 8,
    P1_EmberDialog_2_0 = 9,
    P1_ElderDialog_0_0 = 10,
    P1_AcquiredSword = 11,
    P1_FinishedBlockTut = 12,
    P1_ReachedHills = 13,
    P1_FinishedAttackTut = 14,
    P1_DefeatGrunt1 = 15,
    P1_DefeatGrunt2 = 16,
    P1_DefeatGrunt3 = 17,
}
