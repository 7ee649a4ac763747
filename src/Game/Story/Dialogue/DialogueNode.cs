/*
 * Holds one line of a dialogue tree with up to three answers and the links to the lines that may
 * follow. DialogueTreeManager turns it into DialogueData for display, then picks the next line
 * from subNodes by the answer given.
 */
namespace Emberway;

public class DialogueNode
{
    /// <summary>
    /// Links and the record of seen dialogue refer to the line by this id, so changing it means
    /// changing the links too.
    /// </summary>
    public int id;
    public string niceName = "";
    public Character speaker = Character.None;
    public DialogMood mood = DialogMood.Normal;
    public string token = "";
    public string choiceToken1 = "Choice Token One Here";
    public ChoiceButtonColor choiceColor1 = ChoiceButtonColor.Green;
    public string choiceToken2 = "Choice Token Two Here";
    public ChoiceButtonColor choiceColor2 = ChoiceButtonColor.Green;
    public string choiceToken3 = "Choice Token Three Here";
    public ChoiceButtonColor choiceColor3 = ChoiceButtonColor.Green;
    public float startDelay;
    /// <summary>
    /// These links also decide which answers are offered: an answer that no link names is not
    /// shown. An empty list ends the dialogue.
    /// </summary>
    public List<DialogueSubNode> subNodes = [];
    /// <summary>
    /// Checked only when the line is one of several links; a single link leads here regardless.
    /// </summary>
    public bool disabled;
    public int dialogFlag = -1;
    public int turnInDefId = -1;

    /// <summary>
    /// Any value but One and Two gives the third answer, NoChoice included, so callers sort that
    /// out beforehand.
    /// </summary>
    public DialogueChoice GetAnswer(DialogChoice choice) =>
        choice switch
        {
            DialogChoice.One => new DialogueChoice { localizationToken = choiceToken1, buttonColor = choiceColor1 },
            DialogChoice.Two => new DialogueChoice { localizationToken = choiceToken2, buttonColor = choiceColor2 },
            _ => new DialogueChoice { localizationToken = choiceToken3, buttonColor = choiceColor3 },
        };

    /// <summary>Links to another line, which follows the first answer.</summary>
    public void AddNodeReference(DialogueNode node) => subNodes.Add(new DialogueSubNode { nodeId = node.id });

    /// <summary>Names the line in messages to authors.</summary>
    public string NodeIdentifier(int priority, int weight) => $"{id}-[{priority} ,{weight}]-{speaker}, {mood}: {(token == "" ? "" : Game.TEXT(token))}";

    /// <summary>
    /// Returns the translated text, not the token. NoChoice is handled first because GetAnswer
    /// would return the third answer for it.
    /// </summary>
    public string GetChoiceTokenForIndex(DialogChoice choice) => choice == DialogChoice.NoChoice ? "" : Game.TEXT(GetAnswer(choice).localizationToken);
}
