namespace Emberway;

public class ElementInteraction
{
    public DamageElement attacking;
    public DamageElement defending;
    public float damageMult = 1;
}
