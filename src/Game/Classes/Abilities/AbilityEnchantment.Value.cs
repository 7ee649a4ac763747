/*
 * Describes one enchantment value: an attribute, its amount at level 1 and its growth per level.
 */
namespace Emberway;

public partial class AbilityEnchantment
{
    public class Value
    {
        public string valueDesc = "";
        public Attrib attrib = Attrib.None;
        public float baseVal;
        public float growthVal;
    }
}
