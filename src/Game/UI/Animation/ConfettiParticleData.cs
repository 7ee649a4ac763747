namespace Emberway;

public partial class ConfettiParticleData
{
    public FlyingUIThingData flyingData = new();
}
