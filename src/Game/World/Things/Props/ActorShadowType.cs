/*
 * Names the shadow a PropDef asks for; Count equals the number of entries before it.
 */
namespace Emberway;

public enum ActorShadowType
{
    ShadowSmall = 0,
    ShadowMedium = 1,
    ShadowLarge = 2,
    None = 3,
    Count = 4,
}
