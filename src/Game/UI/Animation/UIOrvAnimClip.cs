using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A timed sequence of sprites from an atlas.</summary>
public sealed class UIOrvAnimClip : OrvData
{
    public List<UIOrvAnimFrame> frames = [];

    /// <summary>The atlas; without one the clip doesn't play.</summary>
    public string atlas = "";

    public bool loop = true;
    public float loopEndDelay;

    [JsonIgnore]
    string? name;

    public string Name
    {
        get => string.IsNullOrEmpty(name) ? ResourceName : name;
        set => name = value;
    }

    public float TotalTime { get; private set; }

    public int FrameLength => frames.Count;

    protected override void OnEnable() => TotalTime = frames.Sum(frame => frame.time);
}
