using Emberway.Tests.Run;

namespace Emberway.Tests.PlayMode;

/// <summary>Prepares the hero of a running game, and collects failures.</summary>
public sealed class TestHelper(TestGame game)
{
    public string outputText = "";
    public bool testFailed;

    public static CharacterClassInst Class => PlayerManager.CurrentClassInst!;

    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    /// <summary>Records a failure; the test continues, and fails at its end.</summary>
    public void SoftAssert(bool condition, string failMessage)
    {
        if (condition)
            return;
        testFailed = true;
        outputText += $"FAIL: {failMessage}\n";
    }

    /// <summary>Writes the text to a file beside the tests, above what an earlier failure wrote there. Returns the file's name.</summary>
    public static string SendToFile(string text, string testName)
    {
        var file = Path.Combine(Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "PlayMode")).FullName, testName + ".txt");
        File.WriteAllText(file, File.Exists(file) ? $"{text}\n\n\n\n\n{File.ReadAllText(file)}" : text);
        return file;
    }

    /// <summary>Gives the hero a new player's gear, and neither abilities nor relics.</summary>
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

    /// <summary>Marks all milestone rewards as collected, so that their window doesn't open between two runs.</summary>
    public static void GrantAllMilestoneRewards()
    {
        var milestones = AI_DefManager.milestoneData.defs.Where(def => def.enabled).ToList();
        Progress.completionStars = milestones.Max(def => def.starRequirement);
        Progress.collectedMilestoneIds = [.. milestones.Select(def => def.id)];
    }

    /// <summary>Stops the hero; the next call lets the hero walk on.</summary>
    public static void StopPlayerMovement(Player hero)
    {
        if (hero.currentAcceleration <= 0)
            hero.currentAcceleration = hero.GetAcceleration();
        else
            hero.currentAcceleration = hero.walkVelocity = 0;
    }

    /// <summary>The value of the hero's attribute, recalculated.</summary>
    public static float ValueOf(Attrib attribute)
    {
        Game.player.RefreshAttributes();
        return Game.player.GetAttributeValue(attribute);
    }
}
