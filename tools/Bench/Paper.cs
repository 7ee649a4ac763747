using Emberway.Engine;

namespace Emberway.Benches;

/// <summary>Takes pictures without a graphics card, and counts their pieces.</summary>
sealed class Paper : IGraphics
{
    /// <summary>Of the last picture.</summary>
    public int Pieces { get; private set; }

    public void Draw()
    {
        Pieces = 0;
        Picture.Draw(this);
    }

    void IGraphics.Draw(DrawList list, Rect view, RenderTexture? target, Color background) => Pieces += list.Count;

    void IGraphics.BeginFrame() { }

    void IGraphics.EndFrame() { }

    Pixels IGraphics.ReadScreen() => throw new NotSupportedException();

    Pixels IGraphics.Read(RenderTexture target) => throw new NotSupportedException();
}
