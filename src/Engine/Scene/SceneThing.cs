using System.Diagnostics.CodeAnalysis;

namespace Emberway.Engine;

/// <summary>What can stand in a scene and be destroyed: objects and their components.</summary>
public abstract class SceneThing
{
    static int lastId;

    public int InstanceId { get; } = ++lastId;

    public bool Destroyed { get; internal set; }
}

public static class SceneThingExtensions
{
    /// <summary>The only right test for "is it there?": a destroyed thing counts as none.</summary>
    public static bool Exists([NotNullWhen(true)] this SceneThing? thing) => thing is { Destroyed: false };

    /// <summary>The thing itself, or null when it has been destroyed, so that <c>?.</c> and <c>??</c> may be used on it.</summary>
    public static T? OrNone<T>(this T? thing)
        where T : SceneThing => thing is { Destroyed: false } ? thing : null;
}
