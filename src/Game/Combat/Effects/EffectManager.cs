namespace Emberway;

/// <summary>Effects that follow somebody.</summary>
public static partial class EffectManager
{
    public static void Tick(float dt) { }
}
