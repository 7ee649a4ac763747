namespace Emberway;

public class ActorDialogueLine : CutSceneKeyFrame
{
    public DialogType dialogType = DialogType.PauseText;
    public DialogMood mood;
    public int dialogFlag = -1;
    public int itemTurnInId = -1;
    public string localizationToken = "";
    public float leadTime;
    public DialogueChoice[] choices = [];
    public Character speaker = Character.None;
}
