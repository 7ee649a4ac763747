using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Moves the parts of a puppet: child objects with their own sprites. It plays one named state at a time. Its owner ticks it and receives the calls
/// of its states.
/// </summary>
public sealed class Animator : Component
{
    readonly Dictionary<string, Part> parts = [];
    RigState? state;
    float time;

    /// <summary>The path of the rig file, without its extension.</summary>
    public string rig = "";

    public Rig Data { get; private set; } = new();

    public readonly List<AnimatorParameter> parameters = [];

    public Action<string>? onEvent;

    /// <summary>The length of the current state in seconds.</summary>
    public float CurrentLength => state?.length ?? 0;

    /// <summary>The progress through the current state, 1 for each pass; it keeps growing while a state loops.</summary>
    public float NormalizedTime => state is null ? 0 : time / state.length;

    /// <summary>A hash for comparing names where only a number is stored.</summary>
    public static int StringToHash(string name)
    {
        var hash = 2166136261;
        foreach (var letter in name)
            hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }

    protected override void OnCreate()
    {
        if (rig == "")
            return;
        Data = Json.ReadContent<Rig>(Resources.ReadText(rig + ".json") ?? throw new ContentException(rig + ".json", 0, "there is no such file"), rig + ".json");
        parameters.AddRange(Data.parameters.Select(name => new AnimatorParameter(name, StringToHash(name))));
        foreach (var name in Data.states.SelectMany(each => each.tracks).Select(track => track.part).Distinct())
        {
            if (Find(Transform, name) is { } found)
                parts[name] = new Part(found);
            else
                Log.Error($"{rig}: {Name} has no part {name}");
        }
    }

    static Transform? Find(Transform under, string name)
    {
        for (var i = 0; i < under.ChildCount; i++)
        {
            var child = under.GetChild(i);
            if ((child.Name == name ? child : Find(child, name)) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Resets everything to the template's values and ends the current state.</summary>
    public void Rebind()
    {
        (state, time) = (null, 0);
        foreach (var part in parts.Values)
            part.Reset();
    }

    /// <summary>Plays a state from the given fraction on. Returns false, and changes nothing, when there is no such state.</summary>
    public bool Play(string name, float normalizedTime = 0)
    {
        if (Data.states.Find(each => each.name == name) is not { } next)
        {
            Log.Error($"{Name} has no animation state {name}");
            return false;
        }
        Rebind();
        (state, time) = (next, normalizedTime * next.length);
        Show();
        Call(time, time);
        return true;
    }

    public void Tick(float dt)
    {
        if (state is not { } playing)
            return;
        var before = time;
        time = playing.loops ? time + dt : MathF.Min(time + dt, playing.length);
        Show();
        Call(before, time);
    }

    void Show()
    {
        var now = state!.loops ? time % state.length : time;
        foreach (var track in state.tracks)
        {
            if (parts.TryGetValue(track.part, out var part))
                part.Show(track.keys, now);
        }
    }

    /// <summary>When an event starts another state, the remaining calls of this one are dropped.</summary>
    void Call(float from, float to)
    {
        var playing = state!;
        for (var pass = MathF.Floor(from / playing.length); pass * playing.length <= to; pass++)
        {
            foreach (var call in playing.events)
            {
                var when = pass * playing.length + call.time;
                if (when > to || when <= from && (when < from || from != to))
                    continue;
                onEvent?.Invoke(call.call);
                if (state != playing || time != to)
                    return;
            }
            if (!playing.loops)
                return;
        }
    }

    /// <summary>A child object, with its values from the template.</summary>
    sealed class Part(Transform transform)
    {
        readonly Vector3 place = transform.LocalPosition;
        readonly Vector3 scale = transform.LocalScale;
        readonly float turn = transform.LocalRotation;
        readonly SpriteRenderer? renderer = transform.Object.Get<SpriteRenderer>();
        readonly Sprite? sprite = transform.Object.Get<SpriteRenderer>()?.Sprite;

        public void Reset()
        {
            (transform.LocalPosition, transform.LocalScale, transform.LocalRotation) = (place, scale, turn);
            if (renderer is not null)
                renderer.Sprite = sprite;
        }

        public void Show(List<RigKey> keys, float now)
        {
            var next = keys.FindIndex(key => key.time > now);
            var (from, to) = next < 0 ? (keys[^1], keys[^1]) : (keys[Math.Max(0, next - 1)], keys[next]);
            var part = to.time > from.time ? (now - from.time) / (to.time - from.time) : 0;
            part = part * part * (3 - 2 * part);
            transform.LocalPosition = place + new Vector3(Vector2.Lerp(from.move, to.move, part), 0);
            transform.LocalRotation = turn + from.turn + (to.turn - from.turn) * part;
            transform.LocalScale = scale * new Vector3(Vector2.Lerp(from.scale, to.scale, part), 1);
            if (renderer is not null && keys.FindLast(key => key.time <= now && key.sprite is not null)?.sprite is { } shown)
                renderer.Sprite = shown;
        }
    }
}

public sealed record AnimatorParameter(string Name, int NameHash);
