namespace Emberway;

/// <summary>The figure appears. A camera rig takes the camera, the hero's figure takes the hero's place.</summary>
public class ActivationFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.Activation)
{
    public override float EndTime() => timeStamp + duration;

    public override void PerformAction(CutSceneComponentCache? cache)
    {
        if (cache is null)
            return;
        cache.gameObject.SetActive(true);
        if (cache.cutsceneObjectDef.type == CutSceneObjectType.Camera)
            CutSceneManager.OverrideCamera(cache.transform, speedFactor);
        else if (cache.cutsceneObjectDef.type == CutSceneObjectType.Vell)
            CutSceneManager.OverridePlayer(cache);
        else
            cache.cutsceneObject.StayFor(duration, EndTime());
    }
}
