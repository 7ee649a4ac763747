namespace Emberway;

public class MusicKeyFrame : CutSceneKeyFrame
{
    public CutsceneMusicAction action;
    public MusicType music;
    public bool stopCurrent = true;
    public float crossFadeTime = -1;
}
