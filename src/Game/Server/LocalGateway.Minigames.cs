namespace Emberway;

/// <summary>Buying a play of a minigame instead of waiting for the next free one.</summary>
public sealed partial class LocalGateway
{
    static SpeedUpUnlockMinigameResponse SpeedUp(SpeedUpUnlockMinigameRequest request)
    {
        var data = PlayerManager.minigameData;
        var success = data.freePlayCharges < 1 && PlayerManager.TryPay(CurrencyType.Gem, DefManager.miniGameDataFile.GemCost);
        if (success)
        {
            data.freePlayCharges = 1;
            PlayerManager.SavePlayerData(toCloud: false);
        }
        return new()
        {
            success = success,
            purchasedSpeedUp = success,
            openedAfterUnixTimestamp = data.freePlayTimestampUnix,
            freePlayCharges = data.freePlayCharges,
            newGemBalance = PlayerManager.Gems,
        };
    }

    static SpeedUpUnlockDungeonResponse SpeedUpDungeons()
    {
        var data = PlayerManager.dungeonData;
        var success = data.freePlayTimestampUnix > ServerManager.CurrentUnixTime && PlayerManager.TryPay(CurrencyType.Gem, DefManager.dungeonsDefFile.GemCost);
        if (success)
        {
            data.freePlayTimestampUnix = 0;
            PlayerManager.SavePlayerData(toCloud: false);
        }
        return new()
        {
            success = success,
            purchasedSpeedUp = success,
            openedAfterUnixTimestamp = data.freePlayTimestampUnix,
            newGemBalance = PlayerManager.Gems,
        };
    }
}
