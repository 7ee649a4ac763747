namespace Emberway;

public partial class FXLabelData
{
    public float startWait;
    public float fadeWait;
    public float fadeSpeed = 1;
    public float forceSpeed = 1;
    public float startForce;
    public float apexWaitTime;
    public Vector2 velocity = new(0, 1);
}
