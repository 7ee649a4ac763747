namespace Emberway;

public static partial class Audio
{
    /// <param name="owner">Carries the sources.</param>
    public static void Init(SceneObject owner) { }

    public static void Tick(float dt) { }
}
