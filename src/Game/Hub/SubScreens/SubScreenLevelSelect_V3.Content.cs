/*
 * Tells the level select screen which zone, area and difficulty to open; zone and area must be set
 * at construction.
 */
namespace Emberway;

public sealed partial class SubScreenLevelSelect_V3
{
    /// <summary>Which area, and how hard.</summary>
    public sealed class Content() : UIRequest(UISubType.SubScreenLevelSelect_V3, UIType.SubScreen)
    {
        public required MapZoneDef zone;
        public required MapZoneArea area;
        public MapAreaDef? mapAreaDef;
        public MapModeDifficulty difficulty;
    }
}
