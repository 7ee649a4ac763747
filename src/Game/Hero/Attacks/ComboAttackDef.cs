/*
 * Holds the data of one combo: its lookup id, phases and tuning numbers.
 */
namespace Emberway;

public class ComboAttackDef
{
    public int id;
    public bool isDefault;
    public ComboAttackPhase[] phases = [];
    public float levelModifier = 1;
    public float projectileSpread;
    public List<float> values = [];
}
