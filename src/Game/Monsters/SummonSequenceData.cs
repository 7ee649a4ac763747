namespace Emberway;

/// <summary>Where the parts of a reaper's summoning stand.</summary>
public class SummonSequenceData : OrvData
{
    public float mainYOffsetTop = 6;
    public float flameYOffset = 1.5f;
    public float circleYOffset = 1;
    public float reaperYOffset = 1;
    public Vector2 companionOffset;
}
