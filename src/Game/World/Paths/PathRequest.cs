namespace Emberway;

public readonly record struct PathRequest(Vector3 pathStart, Vector3 pathEnd, SceneObject theObject, Action<Vector3[], bool> callBack)
{
    readonly int life = theObject.OrNone()?.Life ?? 0;

    /// <summary>An actor that is gone, or lives another life from the pool, must not walk an old way.</summary>
    public bool IsAwaited => theObject.Exists() && theObject.ActiveInTree && theObject.Life == life;
}
