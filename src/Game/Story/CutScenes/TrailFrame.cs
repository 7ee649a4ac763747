namespace Emberway;

public class TrailFrame : CutSceneKeyFrame
{
    public ParticleTrail trailData = new();
}
