namespace Emberway;

public class FishCurve
{
    public int id;
    public Curve? curve;
}
