using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A line of dialogue.</summary>
public class ActorDialogueLine() : CutSceneKeyFrame(CutsceneKeyFrameType.Dialogue)
{
    const float DIALOG_TRANS_COMPENSATION = 0.5f;

    /// <summary>Whether the act waits for the player or continues on its own.</summary>
    public DialogType dialogType = DialogType.PauseText;
    public DialogMood mood;
    public int dialogFlag = -1;
    public int itemTurnInId = -1;
    public string localizationToken = "";

    /// <summary>Seconds before the first letter.</summary>
    public float leadTime;

    /// <summary>Two or three answers. Each defines how the scene continues, in place of the act's own settings.</summary>
    public DialogueChoice[] choices = [];
    public Character speaker = Character.None;

    [JsonIgnore]
    public CharDef? speakerDef => Game.Def.charDefs.GetChar(speaker);

    [JsonIgnore]
    public string localizedLine = "";

    public override float EndTime() => timeStamp + duration + DIALOG_TRANS_COMPENSATION;

    public override void PerformAction(CutSceneComponentCache? cache)
    {
        localizedLine = Game.TEXT(localizationToken);
        CutSceneManager.BeginLine(this);
    }

    /// <summary>The chosen answer; null when the player only continued.</summary>
    public DialogueChoice? ChoiceOf(int choice) => choices.Length > 1 && choice >= 0 && choice < choices.Length ? choices[choice] : null;
}
