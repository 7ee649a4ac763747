namespace Emberway;

/// <summary>The player's blessings. The server grants them; they end by the real clock, even while the game is closed.</summary>
public static class BlessingManager
{
    static int lastLook;

    /// <summary>Identifies the blessings that are included in the hero's attributes.</summary>
    static int applied;

    static BlessingInst? shownOnBar;

    static List<BlessingInst> Mine => PlatformManager.saveData?.playerData.localServer.blessings ?? [];

    public static IEnumerable<BlessingInst> Active => Mine.Where(blessing => blessing is { Expired: false, BlessingDef: not null });

    /// <summary>Also returns expired blessings, which contain the time of the next free use.</summary>
    public static BlessingInst? Get(int defId) => Mine.Find(blessing => blessing.blessingDefId == defId);

    public static void ApplyTo(Attributes attributes)
    {
        foreach (var blessing in Mine)
        {
            if (!blessing.Expired)
                blessing.ApplyBonus(attributes);
        }
    }

    /// <summary>Called once a second to end expired blessings.</summary>
    public static void Tick()
    {
        if (lastLook == ServerManager.CurrentUnixTime)
            return;
        Refresh();
    }

    /// <summary>Called after a blessing was granted, so that it takes effect at once.</summary>
    public static void Refresh()
    {
        lastLook = ServerManager.CurrentUnixTime;
        var now = 0;
        BlessingInst? xpBonus = null;
        foreach (var blessing in Mine)
        {
            if (blessing.Expired)
                continue;
            now = HashCode.Combine(now, blessing.blessingDefId);
            if (blessing.blessingDefId == BlessingDef.XP_BONUS_ID)
                xpBonus = blessing;
        }
        if (shownOnBar != xpBonus)
            CmpTopInfo.SetXPBlessing(shownOnBar = xpBonus);
        if (applied == now || !Game.player.Exists())
            return;
        applied = now;
        Game.player.RefreshAttributes();
    }

    [StaticReset]
    internal static void Reset() => (lastLook, applied, shownOnBar) = (0, 0, null);
}
