namespace Emberway.Forge;

/// <summary>The four who trade beside the road. Together they wear more ramps than a palette holds, so they keep their own colours.</summary>
public sealed class Merchants : Prop
{
    protected override Palette Palette => null!;

    protected override void Plan()
    {
        Loop("trimly_idle", 6, 9, Townsfolk.Trimly);
        Loop("mixy_idle", 6, 7, Townsfolk.Mixy);
        Loop("moxy_idle", 6, 9, Townsfolk.Moxy);
        Loop("halmon_idle", 6, 12, Townsfolk.Halmon);
    }
}
