namespace Emberway;

public partial class CharDef
{
    public Character character;
    public UIOrvAnimClip? idleAnimHappy;
    public UIOrvAnimClip? talkAnimHappy;
    public UIOrvAnimClip? idleAnimSad;
    public UIOrvAnimClip? talkAnimSad;
    public UIOrvAnimClip? idleAnimAngry;
    public UIOrvAnimClip? talkAnimAngry;
    public UIOrvAnimClip? idleAnimNormal;
    public UIOrvAnimClip? talkAnim;
    public UIOrvAnimClip? idleAnimScared;
    public UIOrvAnimClip? talkAnimScared;
    public string atlas = "";
    public float pauseLength = 0.1f;
    public SpeechSpeed speechSpeed = SpeechSpeed.Medium;
    public SoundFXType speechSound;
}
