namespace Emberway;

public partial class LurePreference
{
    public int id;
    public float preference;
}
