namespace Emberway;

/// <summary>One act of a cut scene, and what follows it.</summary>
public class Act
{
    public int identifier = -1;
    public string actName = "";
    public ActEndAction onEnd;

    /// <summary>The next act, or the one with which a suspended scene continues.</summary>
    public int gotoAct = -1;
    public ActConditionDef[] conditionDefinitions = [];

    /// <summary>What the hero may do while the scene is suspended. After the end of the scene everything is allowed.</summary>
    public bool onEndPlayerCanWalk;
    public bool onEndPlayerCanAct;
    public bool keepCameraControlOnSuspend;

    /// <summary>The event that continues the suspended scene.</summary>
    public CutsceneResumeType resumeType;
    public KeyItemTypes grantOnComplete = KeyItemTypes.None;

    /// <summary>The figures on which the screen's circle transitions are centred; -1 uses the scene's position.</summary>
    public int circleInObjectId = -1;
    public int circleOutObjectId = -1;

    /// <summary>The node, and the control on it, to which the hero is moved after the act; -1 leaves the hero where they are.</summary>
    public int warpToNode = -1;
    public int warpToNC = -1;

    /// <summary>Ends the run and opens this screen.</summary>
    public UISubType goToScreen = UISubType.None;

    /// <summary>The length in seconds. An act with a line that waits for the player lasts until the player continues.</summary>
    public float runningTime;

    // The keyframes that don't belong to a figure: dialogue, effects, sounds and music.

    List<CutSceneKeyFrame> frames = [];
    List<ICondition> conditions = [];
    LastRequiredValues lastRequired;

    /// <summary>The next keyframe. A repeated act continues from here, so that no line is spoken twice.</summary>
    int nextFrame;

    public Act Duplicate() => Utils.Objects.DeepCopyViaJson(this);

    public void Init(IEnumerable<CutSceneKeyFrame> all)
    {
        nextFrame = 0;
        frames = [.. CutScene.InOrder(all.Where(frame => frame.act == identifier))];
        conditions = ActCondition.CreateConditionsFromDefinitions(conditionDefinitions);
        lastRequired = ConditionalEvaluator.SetLastRequiredCheck(conditions);
    }

    public bool Evaluate() => ConditionalEvaluator.EvaluateConditions(conditions, lastRequired.lastFalse, lastRequired.lastTrue);

    bool HasLineThatWaits => frames.FindIndex(nextFrame, static frame => frame is ActorDialogueLine { dialogType: DialogType.PauseText }) >= 0;

    /// <summary>True when the act has a line within that many seconds, so that the dialogue window can stay open.</summary>
    public bool SpeaksWithin(float seconds) => frames.FindIndex(nextFrame, frame => frame is ActorDialogueLine && frame.timeStamp < seconds) >= 0;

    public void Tick()
    {
        if (CutScene.actRunningTime >= runningTime && !CutScene.awaitsPlayer && !HasLineThatWaits)
            CutSceneManager.EndAct(this, null);
        else if (nextFrame < frames.Count && frames[nextFrame].timeStamp <= CutScene.actRunningTime)
            frames[nextFrame++].PerformAction(null);
    }

    /// <summary>Ends the act early. The final music of the act is still started; its other remaining keyframes are skipped.</summary>
    public void ForceEndAct()
    {
        for (; nextFrame < frames.Count; nextFrame++)
        {
            if (frames[nextFrame] is MusicKeyFrame music)
                music.ForceEnd(null);
        }
    }
}
