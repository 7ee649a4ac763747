using System.Numerics;

namespace Emberway.Engine;

/// <summary>What the parts of a puppet do in each of its states; read from a file.</summary>
public sealed class Rig
{
    public List<string> parameters = [];
    public List<RigState> states = [];

    /// <summary>What would stop it from being played, or would move nothing.</summary>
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

/// <summary>A named movement. What it doesn't mention stays as the template has it.</summary>
public sealed class RigState
{
    public string name = "";

    /// <summary>Seconds.</summary>
    public float length = 1;
    public bool loops;
    public List<RigTrack> tracks = [];
    public List<RigEvent> events = [];
}

public sealed class RigTrack
{
    /// <summary>The name of a child object, however deep.</summary>
    public string part = "";
    public List<RigKey> keys = [];
}

/// <summary>Where a part is at a time, from where the template has put it. Between two keys it moves smoothly.</summary>
public sealed class RigKey
{
    public float time;
    public Vector2 move;

    /// <summary>Degrees, counter-clockwise.</summary>
    public float turn;
    public Vector2 scale = Vector2.One;

    /// <summary>Shown from this moment on; none keeps the sprite before.</summary>
    public Sprite? sprite;
}

public sealed class RigEvent
{
    public float time;
    public string call = "";
}
