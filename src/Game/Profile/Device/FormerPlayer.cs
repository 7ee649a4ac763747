namespace Emberway;

/// <summary>
/// What the player of a lost save had seen. A new player must see the story and its ending again, so the new game begins without it. It stays in its
/// file until the question about the copy in the cloud is answered, because that copy brings the player back.
/// </summary>
static class FormerPlayer
{
    static LocalData? seen;

    public static bool MayComeBack => seen is not null;

    public static void MakeRoom()
    {
        seen = Game.localDataInstance;
        Use(Game.NewLocalData());
        Game.localDataInstance.installId = seen.installId;
    }

    public static void BringBack()
    {
        if (seen is not null)
            Use(seen);
    }

    /// <summary>From here on, what the current player sees is saved.</summary>
    public static void Settle()
    {
        if (seen is null)
            return;
        seen = null;
        Game.SaveLocalDataToDisk();
    }

    static void Use(LocalData data)
    {
        Game.localDataInstance = data;
        TipManager.Init(data.playerTips, experienced: !Game.teachesNewPlayers);
    }

    [StaticReset]
    public static void Reset() => seen = null;
}
