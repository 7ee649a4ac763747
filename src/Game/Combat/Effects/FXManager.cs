namespace Emberway;

/// <summary>Texts and numbers that fly up in a fight.</summary>
public static partial class FXManager
{
    public static void Tick(float dt) { }
}
