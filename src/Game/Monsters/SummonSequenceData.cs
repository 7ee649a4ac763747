namespace Emberway;

/// <summary>The positions of the effects of a reaper summoning.</summary>
public class SummonSequenceData : OrvData
{
    public float mainYOffsetTop = 6;
    public float flameYOffset = 1.5f;
    public float circleYOffset = 1;
    public float reaperYOffset = 1;
    public Vector2 companionOffset;
}
