/*
 * Turns a condition into one number, which is then compared with requiredValue. Get reads numeric
 * answers such as the player's level directly from the managers, and passes yes/no answers through
 * Yes. Question types that its switch doesn't list are taken as questions about a node component,
 * found by requiredValue and judged by Answers. Nothing is changed here except by Roll, which
 * stores its result in the condition itself.
 */
namespace Emberway;

/// <summary>
/// The answers to the conditions in the map's content. Yes/no conditions return the required value for yes; -1 always means that the condition can't
/// hold.
/// </summary>
public static class ConditionValues
{
    const int None = -1;

    /// <summary>
    /// For "HasKeyItem = 12", a player with item 12 gets 12, and 12 == 12 holds; without the item
    /// the result is -1 and the condition fails. A yes equals the required value, so it also
    /// satisfies &lt;= and &gt;=, but not &lt; or &gt;.
    /// </summary>
    public static int Get(Player player, Condition condition)
    {
        var wanted = condition.requiredValue;
        // A question whose subject is missing, such as the lap without a minecart ride or the loop
        // number without a run, gives None rather than 0, because 0 could satisfy a "less than".
        // The same goes for a component that isn't found: even the negated questions, such as
        // NotActiveComponentId, then fail.
        return condition.type switch
        {
            ConditionType.PlayerLevel => PlayerManager.PlayerLevel,
            ConditionType.PlayerClass => (int)PlayerManager.CurrentCharacterClass,
            ConditionType.KeyItemActive => Yes(IsKeyItemActive(wanted), wanted),
            ConditionType.HasAchievement => Yes(PlayerManager.playerAchievements.GetAchieve(wanted) is not null, wanted),
            ConditionType.MonsterMasteryScore => PlayerManager.monsterMastery.GetMonsterMasteryPoints(),
            ConditionType.HasPlayerPerkActive => Yes(PlayerManager.GetPlayerPerkInstance(wanted) is { active: true }, wanted),
            ConditionType.HasSkill => Yes(PlayerManager.CurrentClassInst?.GetSkillInstance(wanted) is { level: >= 1 }, wanted),
            ConditionType.KilledMonsterId => Yes(HasKilled(wanted), wanted),
            ConditionType.NotKilledMonsterId => Yes(!HasKilled(wanted), wanted),
            ConditionType.RandomChance => Roll(condition),
            ConditionType.HasKeyItem => Yes(PlayerManager.keyItems.HasKeyItem(wanted), wanted),
            ConditionType.DoesntHaveKeyItem => Yes(!PlayerManager.keyItems.HasKeyItem(wanted), wanted),
            ConditionType.DiscoveredArea => Yes(PlayerManager.areaData.HasVisitedArea(wanted), wanted),
            ConditionType.NotDiscoveredArea => Yes(!PlayerManager.areaData.HasVisitedArea(wanted), wanted),
            ConditionType.HasTool => Yes(PlayerManager.HasToolInst(wanted), wanted),
            ConditionType.DoesntHaveTool => Yes(!PlayerManager.HasToolInst(wanted), wanted),
            ConditionType.NPCRescued => wanted,
            ConditionType.SessSecretIdComplete => Yes(SessionSecretDefs.IsComplete((SessionSecretType)wanted), wanted),
            ConditionType.SessSecretIdNotComplete => Yes(!SessionSecretDefs.IsComplete((SessionSecretType)wanted), wanted),
            ConditionType.SessSecretIdProgress => SessionSecretDefs.GetProgress((SessionSecretType)wanted),
            ConditionType.SeenCutscene => Yes(Game.localDataInstance.seenCutScenes.Contains((CutSceneId)wanted), wanted),
            ConditionType.NotSeenCutscene => Yes(!Game.localDataInstance.seenCutScenes.Contains((CutSceneId)wanted), wanted),
            ConditionType.MinecartLap => MinecartMadness.current?.totalTrackLoops ?? None,
            ConditionType.AccountAgeInDays => (ServerManager.CurrentUnixTime - PlayerManager.RegisterUnixTimestamp) / SecondsADay,
            ConditionType.LevelForClass => LevelOf(condition.requiredValue2),
            ConditionType.WorldLoopNumber => Game.currentStats?.loopCount ?? None,
            _ => NodeComponent.FindAsked(wanted) is { } component ? Yes(Answers(component, condition.type), wanted) : None,
        };
    }

    /// <summary>
    /// The division by this drops the remainder, so an account of 86,399 seconds is 0 days old and
    /// one of 86,400 is 1.
    /// </summary>
    const int SecondsADay = 24 * 60 * 60;

    /// <summary>
    /// A wanted value of -1 would make yes and no look the same, so ids in yes/no conditions must
    /// not be -1.
    /// </summary>
    static int Yes(bool answer, int wanted) => answer ? wanted : None;

    /// <summary>
    /// The component has to be of the matching class as well as in the right state:
    /// BreakableBrokeId with the id of a switch is simply false.
    /// </summary>
    static bool Answers(NodeComponent component, ConditionType question) =>
        question switch
        {
            ConditionType.ActiveComponentId => component.MeetsConditionalCheck(),
            ConditionType.NotActiveComponentId => !component.MeetsConditionalCheck(),
            ConditionType.BreakableBrokeId => component is BreakableNC { broken: true },
            ConditionType.SwitchCorrectId => component is SwitchNC { correctChoice: true },
            ConditionType.SwitchWrongId => component is SwitchNC { wrongChoice: true },
            ConditionType.TriggerSetOffId => component is TriggerNC { triggered: true },
            ConditionType.CmpOfIdSpawned => component.spawnedIntoWorldAtSomePoint,
            ConditionType.CmpOfIdNotSpawned => !component.spawnedIntoWorldAtSomePoint,
            _ => false,
        };

    /// <summary>Rolls once for each reset, however often it is read.</summary>
    static int Roll(Condition condition)
    {
        // A new condition has canEvaluate false and oneShotEvaluation -1, so it can't hold until
        // Reset has been called once.
        if (condition.canEvaluate)
        {
            // Clearing the flag keeps the roll stable: if 12 is rolled, "RandomChance < 30" holds
            // at each reading until Reset allows another roll.
            condition.canEvaluate = false;
            condition.oneShotEvaluation = Rng.Range(0, 100);
        }
        return condition.oneShotEvaluation;
    }

    /// <summary>
    /// The player must own the item and its definition must exist. An item that can't be toggled is
    /// active by being owned; one that can needs status 1.
    /// </summary>
    static bool IsKeyItemActive(int id) =>
        PlayerManager.keyItems.keyItemDic.GetValueOrDefault(id) is { } item && DefManager.GetKeyItemDef(id) is { } def && (!def.canToggle || item.status == 1);

    /// <summary>
    /// A monster without a record counts as not killed, just like one with a killCount of 0.
    /// </summary>
    static bool HasKilled(int monsterId) => PlayerManager.monsterMastery.monsterStatsDic.GetValueOrDefault(monsterId) is { killCount: > 0 };

    /// <summary>The class's level; without a class, the highest level of all.</summary>
    static int LevelOf(int characterClass)
    {
        // A class that the player has no instance of gives None, so even "level < 5" fails for it.
        if (characterClass != None)
            return PlayerManager.GetClassInstance((CharacterClass)characterClass)?.level ?? None;
        // DefaultIfEmpty is needed because Max throws on an empty sequence of ints; with no
        // classes the result is -1.
        return PlayerManager.AllClassInstances().Select(inst => inst.level).DefaultIfEmpty(None).Max();
    }
}
