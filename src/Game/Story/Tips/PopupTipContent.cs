using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A tip in several stages. The texts and options come from content; the caller sets the targets.</summary>
public class PopupTipContent : UIRequest
{
    public float triggerTime;
    public bool pauseGame;
    public float resumeDelay;
    public bool stopPlayer;
    public float stopPlayerDist = 0.5f;
    public float nextTime;
    public List<PopupTipStage> stages = [];

    /// <summary>Called when the tip begins to close.</summary>
    [JsonIgnore]
    public Action? onFinished;

    /// <summary>Does nothing when there is no such stage.</summary>
    public void SetStageContent(
        int index,
        Bounds worldBounds = default,
        Vector2 fingerWorldPos = default,
        OrvButton? buttonWantingToClick = null,
        List<Bounds>? multiWorldBounds = null,
        Action? onSettingStage = null,
        Func<bool>? stageSetWaitFunction = null,
        Action<PopupTipStage>? stageSetter = null,
        Action? onFingerClick = null,
        Action? onFingerHold = null,
        Func<bool>? onFingerPassedHold = null
    )
    {
        if (index < 0 || index >= stages.Count)
            return;
        var stage = stages[index];
        (stage.worldBounds, stage.fingerWorldPos, stage.buttonWantingToClick) = (worldBounds, fingerWorldPos, buttonWantingToClick);
        (stage.multiWorldBounds, stage.curMultiWorldBoundsIndex) = (multiWorldBounds ?? [], 0);
        (stage.onSettingStage, stage.stageSetWaitFunction, stage.stageSetter) = (onSettingStage, stageSetWaitFunction, stageSetter);
        (stage.onFingerClick, stage.onFingerHold, stage.onFingerPassedHold) = (onFingerClick, onFingerHold, onFingerPassedHold);
    }
}
