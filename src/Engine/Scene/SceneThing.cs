using System.Diagnostics.CodeAnalysis;

namespace Emberway.Engine;

/// <summary>The base of everything that exists in a scene and can be destroyed: objects and their components.</summary>
public abstract class SceneThing
{
    static int lastId;

    public int InstanceId { get; } = ++lastId;

    public bool Destroyed { get; internal set; }
}

public static class SceneThingExtensions
{
    /// <summary>The only correct test for existence: a destroyed object counts as null.</summary>
    public static bool Exists([NotNullWhen(true)] this SceneThing? thing) => thing is { Destroyed: false };

    /// <summary>The object itself, or null when it has been destroyed, so that <c>?.</c> and <c>??</c> can be used.</summary>
    public static T? OrNone<T>(this T? thing)
        where T : SceneThing => thing is { Destroyed: false } ? thing : null;
}
