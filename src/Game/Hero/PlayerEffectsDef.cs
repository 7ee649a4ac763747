namespace Emberway;

/// <summary>What the hero's feet stir up, by the ground he runs on.</summary>
public partial class PlayerEffectsDef : OrvData
{
    public FootstepEffect dust = new();
    public FootstepEffect shadow = new();
    public FootstepEffect liquid = new();
    public Vector2 bowOffsetPos;
}
