using System.Numerics;

namespace Emberway.Forge;

/// <summary>A named sequence of frames, with the events on them.</summary>
public sealed class Clip(string name, bool loop)
{
    /// <summary>A third of a second, in which a quick player sees the warning and raises the guard.</summary>
    const int ShortestWarning = 20;

    public string Name => name;

    public bool Loops => loop;

    /// <summary>The clip stays on its last frame instead of ending.</summary>
    public bool Holds { get; private set; }

    /// <summary>The clip doesn't change the position and rotation of the object that plays it.</summary>
    public bool StaysPut { get; private set; }

    public List<ClipFrame> Frames { get; } = [];

    /// <summary>The number of steps for each frame; the last number applies to all further frames.</summary>
    public Clip Steps(params int[] steps)
    {
        for (var i = 0; i < Frames.Count; i++)
            Frames[i].Steps = steps[Math.Min(i, steps.Length - 1)];
        return this;
    }

    /// <summary>Names the operation that the playing object runs when the frame begins.</summary>
    public Clip On(int frame, string operation)
    {
        this[frame].Enter = operation;
        return this;
    }

    /// <summary>
    /// A blow that the player can guard against: a light rim shows from one frame on until the figure strikes. Set the number of steps first.
    /// </summary>
    /// <param name="warns">The frame in which the figure has raised its weapon, its head or itself.</param>
    public Clip Strikes(int frame, int warns, string operation = "EnableAttack")
    {
        var warning = Frames[warns..frame];
        if (warning.Sum(shown => shown.Steps) is var steps and < ShortestWarning)
            throw new ForgeException($"clip '{name}' warns of its blow for {steps} steps; a player needs {ShortestWarning}");
        warning.ForEach(shown => shown.IsWarning = true);
        return On(frame, operation);
    }

    /// <summary>The circle that an attack hits on this frame, in world units from the attacker's feet.</summary>
    public Clip Hits(int frame, float x, float y, float radius)
    {
        this[frame].CircleAt = new Vector2(x, y);
        this[frame].CircleRadius = radius;
        return this;
    }

    /// <summary>Moves the figure's sprite forward for this frame, in world units; the figure's position doesn't change.</summary>
    public Clip Lunges(int frame, float x, float y)
    {
        this[frame].Offset = new Vector2(x, y);
        return this;
    }

    public Clip Plays(int frame, int sound)
    {
        this[frame].SoundEffect = sound;
        return this;
    }

    /// <param name="strength">1 small, 2 medium, 3 large</param>
    public Clip Shake(int frame, int strength)
    {
        this[frame].Shake = strength;
        return this;
    }

    public Clip Hold()
    {
        Holds = true;
        return this;
    }

    public Clip Still()
    {
        StaysPut = true;
        return this;
    }

    ClipFrame this[int frame] => frame < Frames.Count ? Frames[frame] : throw new ForgeException($"clip '{name}' has no frame {frame}");
}
