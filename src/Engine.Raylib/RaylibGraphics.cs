using Raylib_cs;
using Window = Raylib_cs.Raylib;

namespace Emberway.Engine.Raylib;

/// <summary>Draws with the graphics card, into the window or into textures.</summary>
public sealed unsafe class RaylibGraphics(GameWindow window) : IGraphics, IDisposable
{
    readonly SpriteBatch batch = new();
    readonly DrawList ground = new();
    RenderTarget? canvas;

    /// <summary>The number of draw calls in the current frame so far.</summary>
    public int Draws => batch.Draws;

    /// <summary>From now on draws into a texture instead of the window, so that pictures of any size can be made without showing a window.</summary>
    public void UseCanvas(int width, int height)
    {
        canvas?.Dispose();
        canvas = new RenderTarget(width, height);
        Screen.SetSize(width, height);
    }

    public void BeginFrame()
    {
        Window.BeginDrawing();
        batch.BeginFrame();
        if (canvas is not null)
            Rlgl.EnableFramebuffer(canvas.Buffer);
        else
            Rlgl.Viewport(0, 0, Window.GetRenderWidth(), Window.GetRenderHeight());
        Clear(Color.Black);
        Rlgl.DisableFramebuffer();
    }

    public void Draw(DrawList list, Rect view, RenderTexture? target, Color background)
    {
        if (target is not null)
        {
            DrawInto(target, list, view, background);
            return;
        }
        // Nobody sees a minimised window.
        if (canvas is null && Window.IsWindowMinimized())
            return;
        var area = canvas is null ? window.Viewport : new Rect(0, 0, Screen.Width, Screen.Height);
        if (canvas is not null)
            Rlgl.EnableFramebuffer(canvas.Buffer);
        Prepare((int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
        if (background.A > 0)
        {
            ground.Clear();
            ground.Add(Texture.White, new Rect(0, 0, 1, 1), view.Min, new(view.X, view.Top), view.Max, new(view.Right, view.Y), background);
            batch.Draw(ground, view, Screen.Width, Screen.Height, canvas is not null);
        }
        batch.Draw(list, view, Screen.Width, Screen.Height, canvas is not null);
        Rlgl.DisableFramebuffer();
    }

    void DrawInto(RenderTexture target, DrawList list, Rect view, Color background)
    {
        var (width, height) = (target.Texture.Width, target.Texture.Height);
        Rlgl.EnableFramebuffer(HandleOf(target).Buffer);
        Prepare(0, 0, width, height);
        Clear(background);
        batch.Draw(list, view, width, height, true);
        Rlgl.DisableFramebuffer();
    }

    static RenderTarget HandleOf(RenderTexture target)
    {
        if (target.Texture.Handle is RenderTarget known)
            return known;
        (target.Texture.Handle as IDisposable)?.Dispose();
        var handle = new RenderTarget(target.Texture.Width, target.Texture.Height);
        target.Texture.Handle = handle;
        return handle;
    }

    static void Prepare(int x, int y, int width, int height)
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.Viewport(x, y, width, height);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
    }

    static void Clear(Color color)
    {
        var bytes = new Color(color.R * color.A, color.G * color.A, color.B * color.A, color.A).Pack();
        Rlgl.ClearColor((byte)bytes, (byte)(bytes >> 8), (byte)(bytes >> 16), (byte)(bytes >> 24));
        Rlgl.ClearScreenBuffers();
    }

    public void EndFrame()
    {
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Window.EndDrawing();
    }

    public Pixels ReadScreen()
    {
        if (canvas is not null)
            return Read(canvas, Screen.Width, Screen.Height);
        var area = window.Viewport;
        var (width, height) = (Window.GetRenderWidth(), Window.GetRenderHeight());
        var data = Rlgl.ReadScreenPixels(width, height);
        var picture = new Pixels((int)area.Width, (int)area.Height);
        for (var y = 0; y < picture.Height; y++)
        {
            var row = (height - (int)area.Top + y) * width + (int)area.X;
            new ReadOnlySpan<byte>(data + row * 4, picture.Width * 4).CopyTo(picture.Data.AsSpan(y * picture.Width * 4));
        }
        Window.MemFree(data);
        return picture;
    }

    public Pixels Read(RenderTexture target) => Read(HandleOf(target), target.Texture.Width, target.Texture.Height);

    static Pixels Read(RenderTarget target, int width, int height)
    {
        var data = (byte*)Rlgl.ReadTexturePixels(target.Texture, width, height, PixelFormat.UncompressedR8G8B8A8);
        var picture = new Pixels(width, height, new ReadOnlySpan<byte>(data, width * height * 4).ToArray());
        Window.MemFree(data);
        return picture;
    }

    public void Dispose()
    {
        canvas?.Dispose();
        batch.Dispose();
    }
}
