/*
 * Builds the name and large icon from rushId, which is also the area's id.
 */
namespace Emberway;

public partial class RushDef
{
    public string Name => AreasExtensions.Name((int)rushId);

    public string LargeIcon => $"area_icon_large_{(int)rushId}";
}
