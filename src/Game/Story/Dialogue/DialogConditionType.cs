/*
 * Selects what DialogueCondition.Evaluate looks up, and so which of its other fields count.
 */
namespace Emberway;

public enum DialogConditionType
{
    MonsterKills = 0,
    KilledByMonster = 1,
    TraveledToNode = 2,
    QuestComplete = 3,
    QuestStep = 4,
    KeyItem = 5,
    HasTool = 6,
    PlayerLevel = 7,
    PlayerClass = 8,
    HasTurnInItems = 9,
    DialogueSeen = 10,
}
