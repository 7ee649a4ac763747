namespace Emberway;

public sealed partial class SubScreenAbilities_V3
{
    /// <summary>What the list shows.</summary>
    public enum Mode
    {
        Ability = 0,
        Enchantment = 1,
    }
}
