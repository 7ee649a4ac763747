using System.Numerics;

namespace Emberway.Engine;

/// <summary>The movements of a puppet's parts in each of its states; read from a file.</summary>
public sealed class Rig
{
    public List<string> parameters = [];
    public List<RigState> states = [];

    /// <summary>Errors that would prevent the rig from being played, or keys that would have no effect.</summary>
    public IEnumerable<string> Faults()
    {
        if (states.Count == 0)
            yield return "it has no state";
        foreach (var state in states)
        {
            if (state.length <= 0)
                yield return $"{state.name} has no length";
            foreach (var track in state.tracks.Where(track => track.keys.Count == 0))
                yield return $"{state.name} moves {track.part} without a key";
            foreach (var call in state.events.Where(call => call.time < 0 || call.time >= state.length))
                yield return $"{state.name} calls {call.call} at {call.time} s, which it never reaches";
        }
    }
}

/// <summary>A named movement. Parts that it doesn't mention keep the template's values.</summary>
public sealed class RigState
{
    public string name = "";

    /// <summary>The length in seconds.</summary>
    public float length = 1;
    public bool loops;
    public List<RigTrack> tracks = [];
    public List<RigEvent> events = [];
}

public sealed class RigTrack
{
    /// <summary>The name of a child object at any depth.</summary>
    public string part = "";
    public List<RigKey> keys = [];
}

/// <summary>The position of a part at a given time, relative to the template. It moves smoothly between two keys.</summary>
public sealed class RigKey
{
    public float time;
    public Vector2 move;

    /// <summary>Degrees, counter-clockwise.</summary>
    public float turn;
    public Vector2 scale = Vector2.One;

    /// <summary>The sprite from this moment on; null keeps the previous one.</summary>
    public Sprite? sprite;
}

public sealed class RigEvent
{
    public float time;
    public string call = "";
}
