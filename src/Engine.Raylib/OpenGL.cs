using System.Runtime.InteropServices;

namespace Emberway.Engine.Raylib;

/// <summary>Reads the driver's description of itself. The window library doesn't expose it, so the desktop's own OpenGL is called.</summary>
static unsafe class OpenGL
{
    const int Vendor = 0x1F00;
    const int Renderer = 0x1F01;
    const int Version = 0x1F02;
    const int ShadingLanguageVersion = 0x8B8C;
    const int MaxTextureSize = 0x0D33;

    static string Library =>
        OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
        : "libGL.so.1";

    /// <summary>Needs an open window.</summary>
    public static GraphicsCard Describe()
    {
        if (
            !NativeLibrary.TryLoad(Library, out var library)
            || !NativeLibrary.TryGetExport(library, "glGetString", out var getString)
            || !NativeLibrary.TryGetExport(library, "glGetIntegerv", out var getInteger)
        )
            return new();
        string Text(int name) => Marshal.PtrToStringUTF8(((delegate* unmanaged<int, nint>)getString)(name)) ?? GraphicsCard.Unknown;

        var size = 0;
        ((delegate* unmanaged<int, int*, void>)getInteger)(MaxTextureSize, &size);
        return new()
        {
            Name = Text(Renderer),
            Vendor = Text(Vendor),
            Version = Text(Version),
            ShaderLevel = Text(ShadingLanguageVersion),
            MaxTextureSize = size,
        };
    }
}
