/*
 * Tests one fact about the player's progress to decide whether a dialogue link may be followed.
 * Evaluate looks the fact up by condition, then passes counts and levels to Compare and yes/no
 * facts to Holds. With HasTool and NotEqualTo, for example, the condition is met while the player
 * lacks the tool.
 */
namespace Emberway;

public class DialogueCondition
{
    /// <summary>
    /// Depending on condition, the id of a monster, node, key item, tool, class or dialogue line.
    /// For PlayerLevel a negative value means the current class.
    /// </summary>
    public int defId;
    /// <summary>
    /// Used only for counts and levels; yes/no conditions ignore it.
    /// </summary>
    public int number;
    public DialogConditionType condition;
    public ConditionComparison comparison;
    /// <summary>
    /// Read only by DialogueSeen, where defId is the line within this tree.
    /// </summary>
    public DialogueTreeId tree;

    /// <summary>
    /// PlayerLevel fails at level 0, which also stands for a class without an instance, so even
    /// "less than 5" is not met then.
    /// </summary>
    public bool Evaluate() =>
        condition switch
        {
            DialogConditionType.MonsterKills => Compare(Stats?.killCount ?? 0),
            DialogConditionType.KilledByMonster => Compare(Stats?.killedByCount ?? 0),
            DialogConditionType.TraveledToNode => Holds(Game.localDataInstance.seenNodeEventIds.Contains(defId)),
            DialogConditionType.KeyItem => Holds(PlayerManager.keyItems.HasKeyItem(defId)),
            DialogConditionType.HasTool => Holds(PlayerManager.HasToolInst(defId)),
            DialogConditionType.PlayerLevel => Level is > 0 and var level && Compare(level),
            DialogConditionType.PlayerClass => Holds((int)PlayerManager.CurrentCharacterClass == defId),
            DialogConditionType.DialogueSeen => Holds(Game.localDataInstance.HasDialogueBeenSeen(tree, defId)),
            _ => false,
        };

    /// <summary>
    /// Null for a monster without statistics. Evaluate counts that as 0, so "less than 1" kills is
    /// met.
    /// </summary>
    MonsterStats? Stats => PlayerManager.monsterMastery.monsterStatsDic.GetValueOrDefault(defId);

    /// <summary>The level of the current class, unless another class is given.</summary>
    int Level => (defId < 0 ? PlayerManager.CurrentClassInst : PlayerManager.GetClassInstance((CharacterClass)defId))?.level ?? 0;

    /// <summary>For yes/no conditions, only "not equal" inverts the result.</summary>
    bool Holds(bool answer) => answer != (comparison == ConditionComparison.NotEqualTo);

    /// <summary>
    /// With number 5, a value of 5 meets LessThanOrEqualTo but not LessThan.
    /// </summary>
    bool Compare(long value) =>
        comparison switch
        {
            ConditionComparison.Equalto => value == number,
            ConditionComparison.LessThan => value < number,
            ConditionComparison.LessThanOrEqualTo => value <= number,
            ConditionComparison.GreaterThanOrEqualTo => value >= number,
            ConditionComparison.GreaterThan => value > number,
            ConditionComparison.NotEqualTo => value != number,
            _ => false,
        };
}
