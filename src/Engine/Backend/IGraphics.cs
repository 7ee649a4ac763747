namespace Emberway.Engine;

/// <summary>Turns draw lists into pictures.</summary>
public interface IGraphics
{
    /// <summary>Draws the camera's view; to the screen only between <see cref="BeginFrame"/> and <see cref="EndFrame"/>.</summary>
    void Draw(DrawList list, Rect view, RenderTexture? target, Color background);

    void BeginFrame();

    void EndFrame();

    /// <summary>The current content of the frame, without the bars beside it; must be called before the frame ends.</summary>
    Pixels ReadScreen();

    Pixels Read(RenderTexture target);
}
