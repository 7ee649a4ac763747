using Emberway.Engine;

namespace Emberway;

/// <summary>The hero as menus show him.</summary>
public sealed partial class DisplayPlayer : Component
{
    public SpriteRenderer Shadow_SpriteRenderer = null!;

    public void UseInBattle(bool on) { }

    public void Tick() { }
}
