using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A request to the game server. It names the service and the function, separated by a dot.</summary>
public class BaseServerRequest
{
    public int requestId;
    public string function = "";
    public string version = "";

    [JsonIgnore]
    public bool IsProcessed;

    [JsonIgnore]
    public Action<string>? completeCallback;

    [JsonIgnore]
    public Action<string>? errorCallback;
}
