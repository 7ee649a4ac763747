namespace Emberway;

/// <summary>The areas that the hero has entered, and how often.</summary>
public sealed partial class AreaData
{
    public AreaInfo[] areaInfo = [];
}
