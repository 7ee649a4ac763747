namespace Emberway;

public class MerchantDecoration
{
    public Vector2 position;
    public UIOrvAnimClip[] clips = [];
    public float alpha = 1;
}
