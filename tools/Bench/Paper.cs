using Emberway.Engine;

namespace Emberway.Benches;

/// <summary>Receives frames without a graphics card, and counts their pieces.</summary>
sealed class Paper : IGraphics
{
    /// <summary>Of the last frame.</summary>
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
