namespace Emberway;

public class SlotMachineArgs
{
    public Vector2 stackDirection;
    public Vector2 size;
    public float maxSpinSpeed = 1;
    public float decelSpins = 2;
    public float decelTime = 4;
    public Curve? decelCurve;
}
