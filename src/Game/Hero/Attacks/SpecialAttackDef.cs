/*
 * Holds one weapon special: its phases in charging order and its release numbers.
 */
namespace Emberway;

public class SpecialAttackDef
{
    public int id;
    public bool isDefault;
    public SpecialAttackPhase[] phases = [];
    public float levelModifier = 1;
    public float projectileSpread;
    public float value1;
    public float value2;
}
