using Emberway.Engine;

namespace Emberway.Tests.Profile;

/// <summary>A data folder, a clock and a little content for a single test.</summary>
public abstract class ProfileTest : IDisposable
{
    protected DateTime now = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);
    readonly string folder = Directory.CreateTempSubdirectory("emberway").FullName;

    protected ProfileTest()
    {
        Clock.Use(null, () => now);
        Game.UseSaveLocation(folder);
        DefManager.mapModeFile = new MapModeFile
        {
            maxPlayerEnergy = 20,
            newPlayerEnergyAmount = 20,
            energyRegenTime = 300,
            dailyWheelSpins = 2,
        };
        DefManager.iapShopData = new IAPShopDataFile();
        DefManager.globalPlayerDataFile = new GlobalPlayerDataFile();
        AI_DefManager.abilityEnchantmentData = new AbilityEnchantmentsFile();
        GearDef[] gear =
        [
            new() { id = 0, type = GearType.Weapon },
            new() { id = 288, type = GearType.Armor },
            new() { id = 268, type = GearType.Helmet },
            new()
            {
                id = 5,
                type = GearType.Weapon,
                requiredLevel = 3,
                enabled = true,
            },
        ];
        DefManager._gearDefs = gear.ToDictionary(def => def.id);
        ItemDef[] items =
        [
            new() { id = 1, maxQuantity = 5 },
            new()
            {
                id = 2,
                type = ItemType.Consumable,
                maxQuantity = 5,
            },
        ];
        DefManager._itemDefs = items.ToDictionary(def => def.id);
        DefManager._levelDefs = Enumerable.Range(1, 98).ToDictionary(level => level, level => new CharacterLevelDef { level = level, xp = level * 100 });
        DefManager.miniGameDataFile = new();
        DefManager.achievementDefs = new()
        {
            [(int)Achieve.Hero] = new PlayerAchievementDef { id = (int)Achieve.Hero, goals = [10, 25, 50] },
        };
    }

    protected static string SaveFile => Game.GetSaveFileLocation();

    protected static PlayerData Data => PlatformManager.saveData!.playerData;

    /// <summary>Loads the player in the same way as the start of the process.</summary>
    protected static PlayerData Start()
    {
        PlayerManager.Reset();
        PlayerNotices.Reset();
        PlatformManager.saveData = Game.LoadPlatformData();
        SeenFlags.currentFlags = (SeenFlag)Data.seenFlags;
        PlayerManager.SetData(Data);
        return Data;
    }

    /// <summary>A player who has finished the tutorial, saved once.</summary>
    protected static PlayerData StartSaved()
    {
        Start();
        PlatformManager.saveData!.finishedTutorial = true;
        PlayerManager.SavePlayerData(toCloud: false);
        return Data;
    }

    public virtual void Dispose()
    {
        CipherSettings.ResetStatics();
        Launcher.Stop();
        DefManager.Reset();
        DefManager._disabledClassDefs = [];
        DefManager._allPlayerPerkDefs = [];
        Directory.Delete(folder, true);
    }
}
