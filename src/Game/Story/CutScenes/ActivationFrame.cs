namespace Emberway;

/// <summary>Shows the figure. A camera figure takes over the camera, and the hero's figure replaces the hero.</summary>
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
