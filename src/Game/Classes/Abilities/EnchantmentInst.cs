namespace Emberway;

/// <summary>An enchantment that was bought for an ability.</summary>
public sealed class EnchantmentInst
{
    public int id;
    public int level;
}
