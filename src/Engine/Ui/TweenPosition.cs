using System.Numerics;

namespace Emberway.Engine;

/// <summary>Moves its object between two local positions.</summary>
public sealed class TweenPosition : UITween
{
    public Vector3 From { get; set; }

    public Vector3 To { get; set; }

    protected override void Apply(float way) => Transform.LocalPosition = From + (To - From) * way;
}
