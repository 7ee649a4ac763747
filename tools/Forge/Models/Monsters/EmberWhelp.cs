/*
 * Sets two colour variations of its own, then lets Whelp's Plan do the rest.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

public sealed class EmberWhelp : Whelp
{
    public override int Number => 107;

    protected override void Plan()
    {
        Variation((Scales, Purple));
        Variation((Scales, Blue), (Skin, Ice));
        Fallen();
        base.Plan();
    }
}
