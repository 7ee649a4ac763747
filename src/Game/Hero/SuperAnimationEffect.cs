/*
 * Describes one effect of a super form's animation: type, delay, offset.
 */
namespace Emberway;

public class SuperAnimationEffect
{
    public GenEffectType type;
    public float delay;
    public bool followsPlayer;
    public float startPositionOffsetX;
    public float startPositionOffsetY;
}
