/*
 * Changes the player's currencies, energy, experience and progress directly in the local profile,
 * without a server request from here. A caption shows the resulting values. RefreshHub is the
 * common last step after larger changes, here and in the gear actions, so that the hub behind this
 * screen doesn't show old data.
 */
namespace Emberway;

/// <summary>The player's possessions and progress.</summary>
public sealed partial class ScreenDebug
{
    const int AllEnergy = 999999;

    void SetUpProfile()
    {
        captions.Add((Part<UILabel>("PlayerInfo"), DescribePlayer));
        // The names join into buttons such as "GoldPlus100" and "GemsPlus1k". Each pass has its
        // own variables, so each button keeps its own amount.
        foreach (var (name, amount) in new[] { ("Plus100", 100), ("Plus1k", 1000), ("Plus10k", 10000) })
        {
            OnClick("Gold" + name, () => ModifyCurrencyRequest(amount, 0, zeroGold: false, zeroGems: false));
            OnClick("Gems" + name, () => ModifyCurrencyRequest(0, amount, zeroGold: false, zeroGems: false));
        }
        OnClick("GoldZero", () => ModifyCurrencyRequest(0, 0, zeroGold: true, zeroGems: false));
        OnClick("GemsZero", () => ModifyCurrencyRequest(0, 0, zeroGold: false, zeroGems: true));
        OnClick("EnergyPlus100", () => PlayerManager.ModifyEnergy(100, canGoOverCap: true));
        OnClick("EnergyZero", () => PlayerManager.ModifyEnergy(-AllEnergy, canGoOverCap: false));
        OnClick("GiveXpButton", GiveXp);
        OnClick("UnlockNodes", UnlockNodes);
        OnClick("DiscoverAllBtn", DiscoverAll);
    }

    /// <summary>This screen hides the top bar, so the changed values are shown here.</summary>
    static string DescribePlayer() =>
        $"""
            Gold: {PlayerManager.Gold}, Gems: {PlayerManager.Gems}
            Energy: {PlayerManager.Energy}, Level: {PlayerManager.CurrentClassInst?.level}
            PlayerID: {PlayerManager.PlayerId}
            PlayerCode: {PlatformManager.GetPlayerCode()}
            """;

    /// <summary>
    /// A zero flag overrides the amount and subtracts the whole balance: 350 gold becomes a change
    /// of -350. The currency that isn't meant gets a change of 0.
    /// </summary>
    static void ModifyCurrencyRequest(int goldToAdd, int gemsToAdd, bool zeroGold, bool zeroGems)
    {
        PlayerManager.ModifyGold(zeroGold ? -PlayerManager.Gold : goldToAdd, allowGoldOverCap: false);
        PlayerManager.ModifyGems(zeroGems ? -PlayerManager.Gems : gemsToAdd);
        CmpTopInfo.RefreshAll();
    }

    void GiveXp()
    {
        var field = Part<UIInput>("GiveXpInput1");
        // Empty, unreadable, too large or negative input is ignored and stays in the field; 0
        // passes.
        if (!int.TryParse(field.Value, out var xp) || xp < 0)
            return;
        PlayerManager.AddXp(xp, showEffect: false);
        field.Value = "";
        RefreshHub();
    }

    static void RefreshHub()
    {
        CmpTopInfo.RefreshAll();
        // Calling Init again lets the selected inner screen read the changed profile. Outside the
        // hub there is nothing to rebuild, and the notification check is skipped when ScreenGame
        // has no instance.
        if (UI.IsInScreenGame())
            ScreenGame.selectedInnerScreen?.Init();
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
    }

    /// <summary>Marks every area as won, and unlocks all abilities of the class.</summary>
    static void UnlockNodes()
    {
        // The record and its stars are emptied first, so CompletedArea builds both from nothing
        // and earlier wins don't mix with the new ones.
        var map = PlatformManager.saveData!.playerData.mapCompletion;
        (map.completedAreas, map.completionStars) = ([], 0);
        foreach (var area in Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas))
        {
            foreach (var difficulty in (MapModeDifficulty[])[MapModeDifficulty.Normal, MapModeDifficulty.Hard, MapModeDifficulty.Heroic])
                map.CompletedArea(area.id, difficulty, out _);
        }
        // Abilities are learned only by the current class, and without the notice for new things.
        // With no class chosen, just the map is changed.
        if (PlayerManager.CurrentClassInst is { } learner)
        {
            foreach (var ability in DefManager.GetAllAbilityDefs())
                learner.Learn(ability.id, showNewThing: false);
        }
        // Written to the device and not to the cloud, once, after all changes.
        PlayerManager.SavePlayerData(toCloud: false);
        RefreshHub();
    }

    /// <summary>
    /// Goes through each minigame in the data and each value of DungeonId. Unlike UnlockNodes, it
    /// doesn't call SavePlayerData itself.
    /// </summary>
    static void DiscoverAll()
    {
        foreach (var game in DefManager.miniGameDataFile.minigames)
            PlayerManager.DiscoverMinigame(game.id, null);
        foreach (var dungeon in Enum.GetValues<DungeonId>())
            PlayerManager.DiscoverDungeon(dungeon, null);
        RefreshHub();
    }
}
