using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Shows the letters of the label on the same object one after another, each starting with an offset, a size and an alpha. Played in reverse, they
/// disappear the same way.
/// </summary>
public sealed class TweenLetters : UITween
{
    int[] turns = [];
    float way = 1;

    public UILetterOrder Order { get; set; }

    /// <summary>The offset of a hidden letter from its final position, in pixels.</summary>
    public Vector2 Offset { get; set; }

    public float Scale { get; set; } = 1;

    public float Alpha { get; set; }

    /// <summary>How much the letters' animations overlap: 0 shows them one by one, 1 all together.</summary>
    public float Overlap { get; set; } = 0.7f;

    protected override void Apply(float amount)
    {
        way = amount;
        if (Object.Get<UILabel>() is not { } label)
            return;
        var count = UIMarkup.Strip(label.WrappedText).Replace("\n", "").Length;
        if (turns.Length != count || way is 0 or 1)
            turns = Arrange(count);
        label.Animate(Pose);
    }

    int[] Arrange(int count)
    {
        var order = Enumerable.Range(0, count).ToArray();
        if (Order == UILetterOrder.Reverse)
            Array.Reverse(order);
        else if (Order == UILetterOrder.Random)
            order = [.. order.OrderBy(_ => Rng.Value)];
        return order;
    }

    void Pose(int index, ref Vector2 offset, ref float size, ref float alpha)
    {
        if (index >= turns.Length)
            return;
        var turn = Leaving ? turns.Length - 1 - turns[index] : turns[index];
        var length = 1 / (1 + (turns.Length - 1) * (1 - Overlap));
        var start = turns.Length > 1 ? turn * (1 - length) / (turns.Length - 1) : 0;
        var here = Math.Clamp((way - start) / length, 0, 1);
        offset += Offset * (1 - here);
        size *= Scale + (1 - Scale) * here;
        alpha *= Math.Clamp(Alpha + (1 - Alpha) * here, 0, 1);
    }
}
