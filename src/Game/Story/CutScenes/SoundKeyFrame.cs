/*
 * Plays one sound effect when the act reaches the frame, whatever figure it belongs to.
 */
namespace Emberway;

public class SoundKeyFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.SoundEffect)
{
    public SoundFXType sound;
    public float pitchOffset;
    public float pitchDelta;

    public override void PerformAction(CutSceneComponentCache? cache) => Audio.PlaySound(sound, pitchOffset, pitchDelta);
}
