namespace Emberway;

public partial class DialogueCondition
{
    public int defId;
    public int number;
    public DialogConditionType condition;
    public ConditionComparison comparison;
    public DialogueTreeId tree;
}
