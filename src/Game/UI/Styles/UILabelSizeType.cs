/*
 * Indexes into UIStyle.labelSizes, not sizes themselves: Large_12 reads the entry at 4.
 */
namespace Emberway;

public enum UILabelSizeType
{
    None = 0,
    Smaller_6 = 1,
    Small_8 = 2,
    Medium_10 = 3,
    Large_12 = 4,
    Larger_16 = 5,
    Largest_28 = 6,
}
