namespace Emberway;

public partial class SuperAnimationEffect
{
    public GenEffectType type;
    public float delay;
    public bool followsPlayer;
    public float startPositionOffsetX;
    public float startPositionOffsetY;
}
