namespace Emberway;

/// <summary>An animated picture that can stand anywhere in the interface.</summary>
public sealed partial class CmpUIAnim
{
    public static void Tick(float dt) { }
}
