namespace Emberway;

/// <summary>The player's letters. They are stored in the save, with their rewards until these are collected.</summary>
public static class Mailbox
{
    const int SecondsADay = 86400;
    const int Welcome = 0;
    const int Parcel = 1;

    static LocalServerData Memory => PlatformManager.saveData!.playerData.localServer;

    /// <summary>The newest letters come first.</summary>
    public static IEnumerable<MailInstance> Letters => Memory.mails.Where(letter => letter.MailDef is not null).OrderByDescending(letter => letter.id);

    /// <summary>True when there is an unread letter or a reward to collect.</summary>
    public static bool HasWaiting => Memory.mails.Exists(static letter => letter.MailDef is not null && (letter.isNew || letter.HasAction));

    /// <summary>Called each time the player returns to the hub: delivers letters that are due and deletes old ones.</summary>
    public static void Deliver()
    {
        var lastLook = Game.localDataInstance.LastMailCheckIn;
        foreach (var letter in Memory.mails)
            letter.isNew |= letter.createdAtUnixTimestamp > lastLook;
        var oldest = ServerManager.CurrentUnixTime - DefManager.GetMailRetentionDays() * SecondsADay;
        var changed = Memory.mails.RemoveAll(letter => letter.createdAtUnixTimestamp < oldest && !letter.HasAction) > 0;
        changed |= SendOnce(Welcome);
        // A thank-you letter for defeating the first boss.
        if (PlayerManager.playerAchievements.GetAchieve((int)Achieve.Hero) is { progress: > 0 })
            changed |= SendOnce(Parcel);
        if (changed)
            PlayerManager.SavePlayerData(toCloud: false);
    }

    static bool SendOnce(int defId)
    {
        if (Memory.sentMailDefIds.Contains(defId) || DefManager.GetMailDefById(defId) is not { } def)
            return false;
        Memory.sentMailDefIds.Add(defId);
        Memory.mails.Add(
            new MailInstance
            {
                id = ++Memory.lastMailId,
                defId = defId,
                mailType = def.type,
                createdAtUnixTimestamp = ServerManager.CurrentUnixTime,
                isNew = true,
            }
        );
        return true;
    }

    /// <summary>Called when the player opens the mailbox: older letters no longer count as new after the next start.</summary>
    public static void Open()
    {
        Game.localDataInstance.CheckedMail();
        Game.SaveLocalDataToDisk();
    }
}
