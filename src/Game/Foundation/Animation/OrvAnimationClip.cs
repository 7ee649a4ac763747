using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>
/// A list of frames with times. All clips of a folder are in one file: "Animations/goblin/Run" is "Run" in Animations/goblin.clips.json.
/// </summary>
public sealed class OrvAnimationClip : IJsonOnDeserialized
{
    public List<OrvAnimationFrame> frames = [];
    public bool loop = true;
    public bool holdLastFrame;
    public bool doesntEffectPosition;
    public float loopEndDelay;
    public bool hideSprites;

    float _totalTime;

    [JsonIgnore]
    public string Name = "";

    /// <summary>While it returns true, the clip with the key from <see cref="alternateAnimation"/> plays instead.</summary>
    [JsonIgnore]
    public Func<bool>? alternateAnimationCheck;

    [JsonIgnore]
    public Func<string>? alternateAnimation;

    public int FrameLength => frames.Count;

    public float TotalTime => _totalTime;

    void IJsonOnDeserialized.OnDeserialized() => OnEnable();

    void OnEnable() => _totalTime = frames.Sum(frame => frame.time);

    /// <summary>The frame with that index, or the nearest one.</summary>
    public OrvAnimationFrame FrameNear(int index) => frames[Math.Clamp(index, 0, frames.Count - 1)];

    /// <summary>Creates a clip from a single sprite.</summary>
    public static OrvAnimationClip MakeOneFrameAnim(Sprite sprite)
    {
        var clip = new OrvAnimationClip
        {
            Name = sprite.Name,
            doesntEffectPosition = true,
            frames = [new() { sprite = sprite, time = 0.1f }],
        };
        clip.OnEnable();
        return clip;
    }

    public static OrvAnimationClip? Load(string path)
    {
        var end = path.LastIndexOf('/');
        if (end < 0 || Resources.Load<ClipFile>(path[..end]) is not { } file || !file.TryGetValue(path[(end + 1)..], out var clip))
            return null;
        clip.Name = path[(end + 1)..];
        return clip;
    }

    /// <summary>The clips of one folder by name.</summary>
    public sealed class ClipFile : Dictionary<string, OrvAnimationClip>
    {
        public static ClipFile? Load(string folder) =>
            Resources.ReadText(folder + ".clips.json") is { } text ? Json.ReadContent<ClipFile>(text, folder + ".clips.json") : null;
    }
}
