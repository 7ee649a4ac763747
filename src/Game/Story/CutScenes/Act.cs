namespace Emberway;

/// <summary>A part of a scene, and what comes after it.</summary>
public class Act
{
    public int identifier = -1;
    public string actName = "";
    public ActEndAction onEnd;

    /// <summary>The act to go to, or the one with which a suspended scene goes on.</summary>
    public int gotoAct = -1;
    public ActConditionDef[] conditionDefinitions = [];

    /// <summary>What the hero may do while the scene is suspended. At the end of a scene everything is allowed.</summary>
    public bool onEndPlayerCanWalk;
    public bool onEndPlayerCanAct;
    public bool keepCameraControlOnSuspend;

    /// <summary>What a suspended scene waits for.</summary>
    public CutsceneResumeType resumeType;
    public KeyItemTypes grantOnComplete = KeyItemTypes.None;

    /// <summary>The figures around which the screen closes and opens; -1 is where the scene stands.</summary>
    public int circleInObjectId = -1;
    public int circleOutObjectId = -1;

    /// <summary>The hero goes on at that node, and there at the control of that number. -1: the hero stays.</summary>
    public int warpToNode = -1;
    public int warpToNC = -1;

    /// <summary>Ends the run too, and shows this.</summary>
    public UISubType goToScreen = UISubType.None;

    /// <summary>Seconds. An act with a line that waits for the player lasts until the player goes on.</summary>
    public float runningTime;

    // The part of an act that belongs to no figure: lines, effects, sounds and music.

    List<CutSceneKeyFrame> frames = [];
    List<ICondition> conditions = [];
    LastRequiredValues lastRequired;

    /// <summary>An act that comes again goes on from here: nobody says the same thing twice.</summary>
    int nextFrame;

    public void Init(IEnumerable<CutSceneKeyFrame> all)
    {
        nextFrame = 0;
        frames = [.. all.Where(frame => frame.act == identifier).OrderBy(frame => frame.timeStamp)];
        conditions = ActCondition.CreateConditionsFromDefinitions(conditionDefinitions);
        lastRequired = ConditionalEvaluator.SetLastRequiredCheck(conditions);
    }

    public bool Evaluate() => ConditionalEvaluator.EvaluateConditions(conditions, lastRequired.lastFalse, lastRequired.lastTrue);

    bool HasLineThatWaits => frames.FindIndex(nextFrame, static frame => frame is ActorDialogueLine { dialogType: DialogType.PauseText }) >= 0;

    /// <summary>Somebody speaks so early in it that the dialogue window may stay open.</summary>
    public bool SpeaksWithin(float seconds) => frames.FindIndex(nextFrame, frame => frame is ActorDialogueLine && frame.timeStamp < seconds) >= 0;

    public void Tick()
    {
        if (CutScene.actRunningTime >= runningTime && !CutScene.awaitsPlayer && !HasLineThatWaits)
            CutSceneManager.EndAct(this, null);
        else if (nextFrame < frames.Count && frames[nextFrame].timeStamp <= CutScene.actRunningTime)
            frames[nextFrame++].PerformAction(null);
    }

    /// <summary>The music becomes what the act would have led to; the rest is passed over.</summary>
    public void ForceEndAct()
    {
        for (; nextFrame < frames.Count; nextFrame++)
        {
            if (frames[nextFrame] is MusicKeyFrame music)
                music.ForceEnd(null);
        }
    }
}
