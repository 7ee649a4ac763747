/*
 * Plain data from which BattleTriggerInst is built: starting and concluding events, their
 * conditions, and the actions.
 */
namespace Emberway;

public class BattleTriggerDef
{
    public TriggerType initiatedOn;
    public TriggerType concludedOn;
    public BattleTriggerConditionDef[] initiateConditions = [];
    public BattleTriggerConditionDef[] concludeConditions = [];
    public TriggerActionDef[] actions = [];
}
