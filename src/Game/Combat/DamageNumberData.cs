namespace Emberway;

public partial class DamageNumberData : OrvData
{
    public float jumpTime = 1;
    public float jumpHeight = 0.1f;
    public float jumpXOffset = 0.1f;
    public DamageNumberFont[] data = [];
}
