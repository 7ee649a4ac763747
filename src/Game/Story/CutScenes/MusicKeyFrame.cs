/*
 * Turns one key frame into a call to Audio. PerformAction and ForceEnd share Perform and differ
 * only in the fade time they pass, so a skipped frame makes the same change almost instantly.
 */
namespace Emberway;

/// <summary>Changes the music. The change is applied even when the act is cut short.</summary>
public class MusicKeyFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.Music)
{
    const float AtOnce = 0.001f;

    public CutsceneMusicAction action;
    /// <summary>
    /// Only Play and CrossFadeIn read this; the other actions work on whatever is playing.
    /// </summary>
    public MusicType music = MusicType.NONE;
    /// <summary>
    /// Reaches Audio only with CrossFadeIn.
    /// </summary>
    public bool stopCurrent = true;

    /// <summary>The crossfade in seconds; below 0 uses the default time.</summary>
    public float crossFadeTime = -1;

    public override void PerformAction(CutSceneComponentCache? cache) => Perform(crossFadeTime);

    public override void ForceEnd(CutSceneComponentCache? cache) => Perform(AtOnce);

    /// <summary>
    /// Play and Stop ignore the fade, so for them a forced end is identical to a normal one.
    /// </summary>
    void Perform(float fade)
    {
        switch (action)
        {
            case CutsceneMusicAction.Play:
                Audio.PlayMusic(music, false);
                break;
            case CutsceneMusicAction.CrossFadeIn:
                Audio.PlayMusic(music, true, fade, stopCurrent);
                break;
            case CutsceneMusicAction.FadeOut:
                Audio.FadeOutMusic(fade);
                break;
            case CutsceneMusicAction.FadeBack:
                Audio.CrossFadeBack(fade);
                break;
            case CutsceneMusicAction.Stop:
                Audio.StopMusic();
                break;
        }
    }
}
