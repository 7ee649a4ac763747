namespace Emberway;

/// <summary>Before a run: what waits there, and what it costs.</summary>
public sealed partial class SubScreenLevelSelect_V3 : UIBase
{
    /// <summary>Which area, and how hard.</summary>
    public sealed class Content() : UIRequest(UISubType.SubScreenLevelSelect_V3, UIType.SubScreen)
    {
        public MapAreaDef? mapAreaDef;
        public MapZoneDef? zone;
        public MapZoneArea? area;
        public MapModeDifficulty difficulty;
    }
}
