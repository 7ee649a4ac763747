using System.Numerics;
using System.Text.Json;

namespace Emberway.Forge;

/// <summary>The clips of one folder, written as one file.</summary>
public sealed class ClipBundle(string path)
{
    readonly List<Clip> clips = [];

    public Clip Add(Clip clip)
    {
        if (clips.Any(other => other.Name == clip.Name))
            throw new ForgeException($"{path} has two clips named '{clip.Name}'");
        clips.Add(clip);
        return clip;
    }

    public void Write(Outputs outputs) => outputs.AddJson($"{path}.clips.json", json =>
        {
            json.WriteStartObject();
            foreach (var clip in clips)
                Write(json, clip);
            json.WriteEndObject();
        });

    static void Write(Utf8JsonWriter json, Clip clip)
    {
        if (clip.Frames.Count == 0)
            throw new ForgeException($"clip '{clip.Name}' has no frames");
        json.WriteStartObject(clip.Name);
        json.WriteBoolean("loop", clip.Loops);
        if (clip.Holds)
            json.WriteBoolean("holdLastFrame", true);
        if (clip.StaysPut)
            json.WriteBoolean("doesntEffectPosition", true);
        json.WriteStartArray("frames");
        foreach (var frame in clip.Frames)
            Write(json, frame);
        json.WriteEndArray();
        json.WriteEndObject();
    }

    static void Write(Utf8JsonWriter json, ClipFrame frame)
    {
        json.WriteStartObject();
        if (frame.Sprite != null)
            json.WriteString("sprite", frame.Sprite);
        else
            json.WriteNumber("frame", frame.Frame);
        // The game changes frames when more than a frame's time has passed, so half a step less gives whole steps.
        json.WriteNumber("time", MathF.Round((frame.Steps - 0.5f) / 60, 4));
        json.WriteNumber("alpha", frame.Alpha);
        if (frame.FlipX)
            json.WriteBoolean("flipX", true);
        Write(json, "offset", frame.Offset);
        if (frame.Rotation != 0)
            json.WriteNumber("rotation", frame.Rotation);
        if (frame.SortOrder != 0)
            json.WriteNumber("sortOrderOffset", frame.SortOrder);
        Write(json, "enterData", frame.Enter);
        if (frame.SoundEffect != 0)
            json.WriteNumber("soundEffect", frame.SoundEffect);
        if (frame.Shake != 0)
            json.WriteNumber("camShakeType", frame.Shake);
        Write(json, "colliderOffset", frame.CircleAt);
        if (frame.CircleRadius != 0)
            json.WriteNumber("colliderRadius", frame.CircleRadius);
        json.WriteEndObject();
    }

    static void Write(Utf8JsonWriter json, string name, Vector2 place)
    {
        if (place == Vector2.Zero)
            return;
        json.WriteStartArray(name);
        json.WriteNumberValue(place.X);
        json.WriteNumberValue(place.Y);
        json.WriteEndArray();
    }

    static void Write(Utf8JsonWriter json, string name, string? operation)
    {
        if (operation == null)
            return;
        json.WriteStartObject(name);
        json.WriteString("stringValue", operation);
        json.WriteEndObject();
    }
}
