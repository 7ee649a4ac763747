namespace Emberway;

public readonly record struct PathRequest(Vector3 pathStart, Vector3 pathEnd, SceneObject theObject, Action<Vector3[], bool> callBack);
