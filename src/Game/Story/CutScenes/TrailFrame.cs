namespace Emberway;

public partial class TrailFrame : CutSceneKeyFrame
{
    public ParticleTrail trailData = new();
}
