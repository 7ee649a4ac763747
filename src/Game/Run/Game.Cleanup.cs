namespace Emberway;

/// <summary>Leaves nothing of a run behind.</summary>
public sealed partial class Game
{
    static Routine? assetCleanup;

    /// <summary>Everything alive on the road goes; the road itself stays.</summary>
    public static void MiniCleanup()
    {
        if (currentBoss.Exists())
            ActorFactory.KilledBoss(currentBoss);
        DespawnRemainingMonsters();
        ActorFactory.UpdateActiveMonstersOnScreen();
