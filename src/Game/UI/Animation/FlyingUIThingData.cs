/*
 * Holds the ranges from which FlyingUIThing.Init draws each throw's speeds and falling time.
 */
namespace Emberway;

public class FlyingUIThingData
{
    public float startYVelocityMin = 3;
    public float startYVelocityMax = 4;
    public float speedXShiftMin = 8;
    public float speedXShiftMax = 11;
    /// <summary>
    /// Added to the vertical velocity per second, so a start of 3 turns downward after about 9.4
    /// seconds.
    /// </summary>
    public float gravity = -0.32f;
    public float coefficientOfRestitution = 0.5f;
    public float finishingBounceTime = 0.05f;
    public float fallingDeathMin = 1;
    public float fallingDeathMax = 1;
}
