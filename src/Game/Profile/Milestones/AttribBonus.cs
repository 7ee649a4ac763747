namespace Emberway;

public class AttribBonus
{
    public Attrib attribute;
    public float amount;
}
