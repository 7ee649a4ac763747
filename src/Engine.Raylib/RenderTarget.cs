using Raylib_cs;

namespace Emberway.Engine.Raylib;

/// <summary>A texture that is drawn into.</summary>
sealed unsafe class RenderTarget : IDisposable
{
    public RenderTarget(int width, int height)
    {
        Texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Buffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(Buffer, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (!Rlgl.FramebufferComplete(Buffer))
            throw new InvalidOperationException($"The graphics driver can't draw into a texture of {width} x {height}");
    }

    public uint Texture { get; }

    public uint Buffer { get; }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(Buffer);
        Rlgl.UnloadTexture(Texture);
    }
}
