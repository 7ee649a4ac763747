/*
 * Carries one answer to the dialogue window; DialogueNode.GetAnswer fills in only the token and
 * colour.
 */
namespace Emberway;

public class DialogueChoice
{
    public string localizationToken = "";
    public ChoiceButtonColor buttonColor;
    public ActEndAction onEnd;
    public bool onEndPlayerCanWalk;
    public bool onEndPlayerCanAct;
    public int Goto;
}
