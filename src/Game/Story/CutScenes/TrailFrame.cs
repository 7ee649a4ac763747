namespace Emberway;

/// <summary>The figure leaves a trail for a while, or for as long as the act lasts.</summary>
public class TrailFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.Trail)
{
    public ParticleTrail trailData = new();

    /// <summary>Which of the figure's trails it is.</summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public int trailId;

    public override void Validate()
    {
        duration = Math.Max(duration, 0);
        trailData.emitLength = Math.Max(trailData.emitLength, 0);
        trailData.emitCount = Math.Max(trailData.emitCount, 0);
    }

    public override void PerformAction(CutSceneComponentCache? cache)
    {
        if (cache?.trailEmitters.ElementAtOrDefault(trailId) is not { } emitter)
            return;
        emitter.Object.SetActive(true);
        if (duration > 0)
            Game.DelayedInRun(() => emitter.SetActive(false), duration);
    }
}
