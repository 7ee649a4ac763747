/*
 * Holds the throw settings that CmpUIAnim.ShootBall uses for confetti, snow and seed balls alike.
 */
namespace Emberway;

public class ConfettiParticleData
{
    public FlyingUIThingData flyingData = new();
}
