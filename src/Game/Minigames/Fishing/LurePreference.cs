/*
 * Holds a preference value for one id, as plain data without logic.
 */
namespace Emberway;

public class LurePreference
{
    public int id;
    public float preference;
}
