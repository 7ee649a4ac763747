/*
 * Refers by id to an enchantment that the ability offers; -1 is the default.
 */
namespace Emberway;

public partial class Ability_Def
{
    public class Enchantment
    {
        public int id = -1;
    }
}
