using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A request to the live server. The client sets all fields here except the callbacks.</summary>
public class BaseServerRequest_V3
{
    public int requestId;
    public string version = "";
    public string function = "";

    [JsonIgnore]
    public string url = "";

    [JsonIgnore]
    public string endpoint = "";

    [JsonIgnore]
    public Action<string>? completeCallback;

    [JsonIgnore]
    public Action<WebCall>? errorCallback;
}
