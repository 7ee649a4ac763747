namespace Emberway;

public class SpinningWheelArgs
{
    public Vector2 stackDirection;
    public Vector2 size;
    public float maxSpinSpeed = 1;
    public float totalSpinTime = 2;
    public float decelSpins = 2;
    public float decelTime = 4;
    public float accelTime = 4;
    public Curve? decelCurve;
    public Curve? accelCurve;
}
