namespace Emberway;

public static partial class PlayerManager
{
    const float SecondsToSave = 5;

    static Routine? saving;

    /// <summary>For the small things that come by the dozen: one save for all of them.</summary>
    public static void SaveSoon()
    {
        if (saving is not { Running: true })
            saving = Game.DelayedFunction(() => SavePlayerData(false), SecondsToSave);
    }
}
