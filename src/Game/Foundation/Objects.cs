namespace Emberway.Utils;

public static class Objects
{
    /// <summary>Creates an independent copy with the same stored fields, curves included.</summary>
    public static T DeepCopyViaJson<T>(T original) => Json.Read<T>(Json.Write(original), $"copy of {typeof(T).Name}");

    public static T DeepCopy<T>(T original) => DeepCopyViaJson(original);

    public static byte[] ObjectToByteArray<T>(T obj) => System.Text.Encoding.UTF8.GetBytes(Json.Write(obj));

    public static List<Transform> FindRootTransforms() => [.. Engine.Scene.Roots.Select(root => root.Transform)];

    public static void Destroy(SceneThing? o) => Game.DestroyIt(o);
}
