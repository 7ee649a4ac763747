using System.Numerics;
using System.Runtime.InteropServices;

namespace Emberway.Engine;

/// <summary>The widget's visible content, as pieces of textures that are cached until the widget changes.</summary>
public partial class UIWidget
{
    readonly List<UIPiece> pieces = [];
    bool stale = true;
    Rect box;
    int boxVersion = -1;

    /// <summary>How often pieces have been rebuilt, for performance measurements.</summary>
    public static long Builds { get; private set; }

    /// <summary>Marks the pieces to be rebuilt before the next frame.</summary>
    protected void Invalidate() => (stale, boxVersion) = (true, -1);

    protected virtual void OnResized() { }

    /// <summary>Called before the size is read: text is only measured then.</summary>
    protected virtual void Settle() { }

    /// <summary>Builds the pieces that the widget shows. Only called after the widget has changed.</summary>
    protected virtual void Build(List<UIPiece> into) { }

    internal void Draw(DrawList list, in Rect seen)
    {
        if (!Touches(seen))
            return;
        var alpha = FinalAlpha;
        if (alpha <= UIPanel.Unseen)
            return;
        var world = Transform.WorldMatrix;
        if (stale)
        {
            stale = false;
            pieces.Clear();
            Build(pieces);
            Builds++;
        }
        var tint = color.WithAlpha(alpha);
        foreach (ref readonly var piece in CollectionsMarshal.AsSpan(pieces))
        {
            var area = piece.Area;
            list.Add(
                piece.Texture,
                piece.Source,
                Vector2.Transform(new(area.X, area.Y), world),
                Vector2.Transform(new(area.X, area.Top), world),
                Vector2.Transform(new(area.Right, area.Top), world),
                Vector2.Transform(new(area.Right, area.Y), world),
                piece.OwnColor ? piece.Tint with { A = piece.Tint.A * alpha } : piece.Tint * tint,
                look
            );
        }
    }

    /// <summary>Long lists check every widget in every step, so most of the result is cached until something moves.</summary>
    internal bool Touches(in Rect seen)
    {
        if (boxVersion != Transform.Version)
            MeasureBox();
        return box.Overlaps(seen);
    }

    /// <summary>The box is slightly enlarged, because letters and outlines may extend beyond the edge.</summary>
    void MeasureBox()
    {
        const int margin = 8;
        var (local, world) = (LocalArea, Transform.WorldMatrix);
        var half = (local.Size + new Vector2(2 * margin)) / 2;
        var reach = new Vector2(MathF.Abs(world.M11) * half.X + MathF.Abs(world.M21) * half.Y, MathF.Abs(world.M12) * half.X + MathF.Abs(world.M22) * half.Y);
        box = Rect.FromCenter(Vector2.Transform(local.Center, world), 2 * reach);
        boxVersion = Transform.Version;
    }
}
