using System.Numerics;

namespace Emberway.Engine;

/// <summary>Scales its object.</summary>
public sealed class TweenScale : UITween
{
    public Vector2 From { get; set; } = Vector2.One;

    public Vector2 To { get; set; } = Vector2.One;

    protected override void Apply(float way)
    {
        var scale = From + (To - From) * way;
        Transform.LocalScale = new Vector3(scale, 1);
    }
}
