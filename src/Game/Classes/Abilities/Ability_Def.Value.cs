/*
 * Describes one ability value: its base, its growth per level and how it is displayed.
 */
namespace Emberway;

public partial class Ability_Def
{
    public class Value
    {
        public string valueDesc = "";
        public float baseVal;
        public float growthVal;
        public AttribAdditions.Type displayType;
    }
}
