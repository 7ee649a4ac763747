namespace Emberway;

/// <summary>The letters of the player. They lie in the save, each with what it carries until that is taken.</summary>
public static class Mailbox
{
    const int SecondsADay = 86400;
    const int Welcome = 0;
    const int Parcel = 1;

    static LocalServerData Memory => PlatformManager.saveData!.playerData.localServer;

    /// <summary>The youngest first.</summary>
    public static IEnumerable<MailInstance> Letters => Memory.mails.Where(letter => letter.MailDef is not null).OrderByDescending(letter => letter.id);

    /// <summary>A letter hasn't been read, or something still lies in it.</summary>
    public static bool HasWaiting => Memory.mails.Exists(static letter => letter.MailDef is not null && (letter.isNew || letter.HasAction));

    /// <summary>Whenever the player comes home: brings what is due, and throws old letters away.</summary>
    public static void Deliver()
    {
        var lastLook = Game.localDataInstance.LastMailCheckIn;
        foreach (var letter in Memory.mails)
            letter.isNew |= letter.createdAtUnixTimestamp > lastLook;
        var oldest = ServerManager.CurrentUnixTime - DefManager.GetMailRetentionDays() * SecondsADay;
        var changed = Memory.mails.RemoveAll(letter => letter.createdAtUnixTimestamp < oldest && !letter.HasAction) > 0;
        changed |= SendOnce(Welcome);
        // The first boss is dead, and somebody is grateful.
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

    /// <summary>The player looks into it: what came before is no news after the next start.</summary>
    public static void Open()
    {
        Game.localDataInstance.CheckedMail();
        Game.SaveLocalDataToDisk();
    }
}
