namespace Emberway;

public readonly record struct PathRequest(Vector3 pathStart, Vector3 pathEnd, SceneObject theObject, Action<Vector3[], bool> callBack)
{
    readonly int life = theObject.OrNone()?.Life ?? 0;

    /// <summary>False when the actor is gone or has been reused from the pool, so that it doesn't follow an old path.</summary>
    public bool IsAwaited => theObject.Exists() && theObject.ActiveInTree && theObject.Life == life;
}
