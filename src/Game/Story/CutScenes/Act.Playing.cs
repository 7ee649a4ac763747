namespace Emberway;

/// <summary>The part of an act that belongs to no figure: lines, effects, sounds and music.</summary>
public partial class Act
{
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
