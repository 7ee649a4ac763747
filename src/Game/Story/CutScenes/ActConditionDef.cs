/*
 * Holds one condition of an act; conditionType decides whether the sub-conditions, the monster
 * fields or the dialogue fields are read.
 */
namespace Emberway;

public class ActConditionDef
{
    public ConditionAppending appending;
    public ActConditionType conditionType;
    public ActConditionDef[] subConditions = [];
    public int monsterId;
    public int monsterKills;
    public int actId;
    public int dialogId;
    public int choice;
}
