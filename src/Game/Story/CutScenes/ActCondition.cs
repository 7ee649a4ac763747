/*
 * Turns condition definitions into objects that ConditionalEvaluator can evaluate.
 * CreateConditionsFromDefinitions picks a class by conditionType: kill counts and dialogue answers
 * are checked directly, while a container evaluates its sub-conditions, which may be containers
 * themselves.
 */
namespace Emberway;

/// <summary>A condition for starting an act. The base class contains other conditions and is true when they are.</summary>
public class ActCondition(ActConditionDef def) : ICondition
{
    List<ICondition>? appended;

    public ConditionAppending Appending => def.appending;

    public bool CanAppend => def.conditionType == ActConditionType.Container;

    /// <summary>
    /// Created on first use and then kept; a condition that isn't a container gets an empty list.
    /// </summary>
    public List<ICondition> AppendedConditions => appended ??= CanAppend ? CreateConditionsFromDefinitions(def.subConditions) : [];

    public int LastFalse { get; set; }

    public int LastTrue { get; set; }

    public virtual bool Evaluate(object? arg) => ConditionalEvaluator.EvaluateConditions(AppendedConditions, LastFalse, LastTrue, arg);

    public static List<ICondition> CreateConditionsFromDefinitions(IEnumerable<ActConditionDef> defs) => [.. defs.Select(CreateConditionFromDefinition)];

    static ICondition CreateConditionFromDefinition(ActConditionDef def) =>
        def.conditionType switch
        {
            ActConditionType.MonsterKills => new MonsterKillCondition(def),
            ActConditionType.DialogChoice => new DialogChoiceCondition(def),
            _ => new ActCondition(def),
        };

    sealed class MonsterKillCondition(ActConditionDef def) : ActCondition(def)
    {
        readonly ActConditionDef def = def;

        /// <summary>
        /// Equality is enough: with monsterKills at 5, the fifth kill makes the condition true.
        /// </summary>
        public override bool Evaluate(object? arg) => PlayerManager.monsterMastery.GetKillCount(def.monsterId) >= def.monsterKills;
    }

    /// <summary>The choice -1 means that the question wasn't answered.</summary>
    sealed class DialogChoiceCondition(ActConditionDef def) : ActCondition(def)
    {
        readonly ActConditionDef def = def;

        /// <summary>
        /// A question that wasn't asked also yields -1, so a choice of -1 holds before the line is
        /// reached.
        /// </summary>
        public override bool Evaluate(object? arg) => CutScene.RequestDialogChoice(def.actId, def.dialogId) == def.choice;
    }
}
