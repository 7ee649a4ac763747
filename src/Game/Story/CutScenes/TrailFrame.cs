namespace Emberway;

/// <summary>Shows a trail behind the figure for a while, or for the whole act.</summary>
public class TrailFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.Trail)
{
    public ParticleTrail trailData = new();

    /// <summary>The index of the figure's trail.</summary>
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
