namespace Emberway;

public class UIOrvAnimFrame
{
    public string spriteName = "";
    public float time;
    public bool flipX;
    public bool flipY;
    public Vector2 offset;
    public UIOrvAnimationFrameData enterData = new();
    public UIOrvAnimationFrameData exitData = new();
    public SoundFXType soundEffect;
}
