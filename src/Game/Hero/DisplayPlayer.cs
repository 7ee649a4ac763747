namespace Emberway;

/// <summary>The hero as menus show him.</summary>
public sealed partial class DisplayPlayer : Component
{
    public void Tick() { }
}
