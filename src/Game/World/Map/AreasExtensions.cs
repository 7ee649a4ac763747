/*
 * Looks up an area's localized name by its number: 8 reads "area_name_8".
 */
namespace Emberway;

public static class AreasExtensions
{
    public static string Name(int areaId) => LocalizationManager.GetText($"area_name_{areaId}");
}
