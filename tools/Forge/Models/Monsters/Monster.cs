namespace Emberway.Forge;

/// <summary>What the hero meets on his way. It looks at the viewer, since he comes from below.</summary>
public abstract class Monster : Figure
{
    protected override string Folder => "monsters";
}
