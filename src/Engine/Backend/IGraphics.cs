namespace Emberway.Engine;

/// <summary>Turns draw lists into pictures.</summary>
public interface IGraphics
{
    /// <summary>Draws what the camera sees; on the screen between <see cref="BeginFrame"/> and <see cref="EndFrame"/>.</summary>
    void Draw(DrawList list, Rect view, RenderTexture? target, Color background);

    void BeginFrame();

    void EndFrame();

    /// <summary>What the frame shows so far, without the bars beside it; to be asked before its end.</summary>
    Pixels ReadScreen();

    Pixels Read(RenderTexture target);
}
