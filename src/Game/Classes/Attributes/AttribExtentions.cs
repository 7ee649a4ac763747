/*
 * Looks up an attribute's display name by its number, so renumbering Attrib changes which text is
 * shown.
 */
namespace Emberway;

public static class AttribExtentions
{
    public static string LocalizedNameEX(this Attrib attribute) => Game.TEXT($"ui_attrib_name_{(int)attribute}");
}
