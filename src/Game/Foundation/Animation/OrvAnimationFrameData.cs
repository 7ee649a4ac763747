using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>An event of a frame; the text is the name of a message to the object's components.</summary>
public struct OrvAnimationFrameData
{
    [JsonIgnore]
    public object? objectValue;

    public string? stringValue;
}
