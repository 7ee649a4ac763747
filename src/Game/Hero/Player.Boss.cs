namespace Emberway;

/// <summary>Meeting a boss.</summary>
public sealed partial class Player
{
    /// <summary>He has met the boss and is held in front of him.</summary>
    public bool encounteredAndFacingBoss;

    static bool BossIsBeaten => false;
}
