/*
 * Describes one font of the floating numbers: its type and its spacing.
 */
namespace Emberway;

public class DamageNumberFont
{
    public DamageFontType fontType = DamageFontType.Normal;
    public float spacing = 9;
}
