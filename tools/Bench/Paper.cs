using Emberway.Engine;

namespace Emberway.Benches;

/// <summary>A graphics backend that draws nothing and only counts the pieces.</summary>
sealed class Paper : IGraphics
{
    /// <summary>The number of pieces in the last frame.</summary>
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
