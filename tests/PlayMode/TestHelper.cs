using Emberway.Tests.Run;

namespace Emberway.Tests.PlayMode;

/// <summary>Prepares the hero of a running game, and gathers what is wrong.</summary>
public sealed class TestHelper(TestGame game)
{
    public string outputText = "";
    public bool testFailed;

    public static CharacterClassInst Class => PlayerManager.CurrentClassInst!;

    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    /// <summary>The test goes on, and fails at its end.</summary>
    public void SoftAssert(bool condition, string failMessage)
    {
        if (condition)
            return;
        testFailed = true;
        outputText += $"FAIL: {failMessage}\n";
    }

    /// <summary>Beside the tests; what an earlier failure has left there follows below. Gives the file's name.</summary>
    public static string SendToFile(string text, string testName)
    {
        var file = Path.Combine(Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "PlayMode")).FullName, testName + ".txt");
        File.WriteAllText(file, File.Exists(file) ? $"{text}\n\n\n\n\n{File.ReadAllText(file)}" : text);
        return file;
    }

    /// <summary>A new player's gear, and neither abilities nor relics.</summary>
    public void ResetHero()
    {
        foreach (var slot in Class.GetGearSlots())
            slot.defId = -1;
        foreach (var id in PlayerManager.startingGear)
            CreateAndEquipGear(id);
        ResetAbilities();
        ResetRelics();
        game.Steps();
    }

    public static void CreateAndEquipGear(int defId)
    {
        PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(DefManager.GetGearDef(defId)!, Rarity.Basic, 1));
        PlayerManager.GetGearById(defId)!.EquipOnCurrentClass();
    }

    public static void ResetAbilities() => Class.abilityInstances.Clear();

    public static void ResetRelics() => Class.relicInstances.Clear();

    public static AbilityInst Learn(int id)
    {
        Class.AddAbilityInst(
            new AbilityInst
            {
                abilityDefId = id,
                classDefId = Class.classDefId,
                level = 1,
            },
            false
        );
        return Class.GetAbilityInstance(id)!;
    }

    public static void GiveAllAbilities()
    {
        foreach (var ability in DefManager.GetAllAbilityDefs())
            Learn(ability.id);
    }

    public static void ProgressAllNodes(MapModeDifficulty difficulty)
    {
        foreach (var area in Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas))
            Progress.CompletedArea(area.id, difficulty, out _);
    }

    /// <summary>No window asks to be paid out between two roads.</summary>
    public static void GrantAllMilestoneRewards()
    {
        var milestones = AI_DefManager.milestoneData.defs.Where(def => def.enabled).ToList();
        Progress.completionStars = milestones.Max(def => def.starRequirement);
        Progress.collectedMilestoneIds = [.. milestones.Select(def => def.id)];
    }

    /// <summary>The hero stands, or walks on.</summary>
    public static void StopPlayerMovement(Player hero)
    {
        if (hero.currentAcceleration <= 0)
            hero.currentAcceleration = hero.GetAcceleration();
        else
            hero.currentAcceleration = hero.walkVelocity = 0;
    }

    /// <summary>The hero's number, worked out anew.</summary>
    public static float ValueOf(Attrib attribute)
    {
        Game.player.RefreshAttributes();
        return Game.player.GetAttributeValue(attribute);
    }
}
