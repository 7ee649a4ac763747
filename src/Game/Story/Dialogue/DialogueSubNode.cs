/*
 * Links a line to a possible next one, with the answer, conditions, priority and weight that
 * DialogueTreeManager.GetNextNode weighs up.
 */
namespace Emberway;

public class DialogueSubNode
{
    public int nodeId = -1;
    public DialogChoice choiceId;
    public int weight = 1;
    public int priority;
    public DialogueCondition[] conditions = [];

    /// <summary>
    /// True without conditions; otherwise all must hold, and checking stops at the first that
    /// fails.
    /// </summary>
    public bool EvaluateConditions() => Array.TrueForAll(conditions, condition => condition.Evaluate());
}
