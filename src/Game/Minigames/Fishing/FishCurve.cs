namespace Emberway;

public partial class FishCurve
{
    public int id;
    public Curve? curve;
}
