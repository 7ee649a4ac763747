using System.Text.Json.Serialization;

namespace Emberway;

public sealed class AreaInfo
{
    public int areaId;
    public int visitCount;

    [JsonIgnore]
    public bool dirty;
}
