using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Emberway.Engine.Raylib;

/// <summary>
/// Draws sprites: all values that can differ between two sprites are stored in their vertices. Features that few sprites need cost time for every
/// pixel, so they are in a second, rich variant.
/// </summary>
sealed unsafe class SpriteShader : IDisposable
{
    const int PageSlot = 0;
    const int PaletteSlot = 1;
    const int MaskSlot = 2;

    readonly uint program;
    readonly int pictureSize;
    readonly int mask;
    readonly int maskShift;

    public SpriteShader(bool rich)
    {
        program = Compile(VertexCode, FragmentCode.Replace("#version 330", rich ? "#version 330\n#define RICH" : "#version 330"));
        pictureSize = Uniform("pictureSize");
        mask = Uniform("maskArea");
        maskShift = Uniform("maskShift");
        Rlgl.EnableShader(program);
        SetSlot("page", PageSlot);
        SetSlot("palettes", PaletteSlot);
        SetSlot("masks", MaskSlot);
        Rlgl.DisableShader();
    }

    static uint Compile(string vertex, string fragment)
    {
        fixed (byte* vertexText = Encoding.ASCII.GetBytes(vertex + '\0'))
        fixed (byte* fragmentText = Encoding.ASCII.GetBytes(fragment + '\0'))
        {
            var id = Rlgl.LoadShaderCode((sbyte*)vertexText, (sbyte*)fragmentText);
            return id != 0 && id != Rlgl.GetShaderIdDefault()
                ? id
                : throw new InvalidOperationException("The graphics driver refuses the sprite shader; it needs OpenGL 3.3");
        }
    }

    int Uniform(string name)
    {
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0'))
            return Rlgl.GetLocationUniform(program, (sbyte*)text);
    }

    void SetSlot(string name, int slot) => Rlgl.SetUniform(Uniform(name), &slot, (int)ShaderUniformDataType.Int, 1);

    /// <param name="flip">Render targets are drawn upside down, so that their first row is the top one, as in every other texture.</param>
    public void Begin(int width, int height, bool flip)
    {
        Rlgl.EnableShader(program);
        var size = stackalloc float[] { 2f / width, (flip ? -2f : 2f) / height, -1, flip ? 1 : -1 };
        Rlgl.SetUniform(pictureSize, size, (int)ShaderUniformDataType.Vec4, 1);
    }

    public static void UseTextures(uint page, uint palettes, uint masks)
    {
        Bind(MaskSlot, masks);
        Bind(PaletteSlot, palettes);
        Bind(PageSlot, page);
    }

    /// <param name="area">The mask's area in its page; an empty one means no mask.</param>
    /// <param name="shift">How far the mask has scrolled, and how large its pixels are on the screen.</param>
    public void PlaceMask(Rect area, Vector3 shift)
    {
        var numbers = stackalloc float[] { area.X, area.Y, area.Width, area.Height };
        Rlgl.SetUniform(mask, numbers, (int)ShaderUniformDataType.Vec4, 1);
        Rlgl.SetUniform(maskShift, &shift, (int)ShaderUniformDataType.Vec3, 1);
    }

    static void Bind(int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
    }

    public static void End()
    {
        for (var slot = MaskSlot; slot >= PageSlot; slot--)
        {
            Rlgl.ActiveTextureSlot(slot);
            Rlgl.DisableTexture();
        }
        Rlgl.DisableShader();
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(program);

    /// <summary>A vertex as the shader reads it.</summary>
    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    public struct Vertex
    {
        public float X,
            Y;
        public float U,
            V;
        public uint Tint;

        /// <summary>The colour to blend to, with the strength of the blend in place of its alpha.</summary>
        public uint Target;

        /// <summary>Added colour in steps of 1/<see cref="AddedUnit"/>.</summary>
        public short AddedR,
            AddedG,
            AddedB,
            AddedA;

        /// <summary>A row of the palette texture, or one of the special values below.</summary>
        public ushort Row,
            CycleRow;
        public ushort CycleAmount,
            Spare;

        public const float AddedUnit = 8191;
        public const ushort PlainColours = 65535;
        public const ushort PremultipliedColours = 65534;
    }

    public static void DescribeVertex()
    {
        const int unsignedByte = 0x1401,
            signedShort = 0x1402,
            unsignedShort = 0x1403,
            real = 0x1406;
        Attribute(0, 2, real, false, 0);
        Attribute(1, 2, real, false, 8);
        Attribute(2, 4, unsignedByte, true, 16);
        Attribute(3, 4, unsignedByte, true, 20);
        Attribute(4, 4, signedShort, false, 24);
        Attribute(5, 4, unsignedShort, false, 32);
    }

    static void Attribute(uint index, int count, int type, bool normalized, int offset)
    {
        Rlgl.SetVertexAttribute(index, count, type, normalized, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(index);
    }

    const string VertexCode = """
        #version 330
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec2 texel;
        layout(location = 2) in vec4 tint;
        layout(location = 3) in vec4 target;
        layout(location = 4) in vec4 added;
        layout(location = 5) in vec4 rows;
        uniform vec4 pictureSize;
        out vec2 at;
        flat out vec4 tinted;
        flat out vec4 shift;
        flat out float kept;
        flat out ivec2 paletteRows;
        flat out float cycled;

        void main()
        {
            gl_Position = vec4(position * pictureSize.xy + pictureSize.zw, 0.0, 1.0);
            at = texel;
            tinted = tint;
            vec4 bright = added / 8191.0;
            kept = 1.0 - target.a;
            shift = vec4(target.rgb * target.a + bright.rgb, 1.0 + bright.a);
            paletteRows = ivec2(rows.xy);
            cycled = rows.z / 65535.0;
        }
        """;

    const string FragmentCode = """
        #version 330
        in vec2 at;
        flat in vec4 tinted;
        flat in vec4 shift;
        flat in float kept;
        flat in ivec2 paletteRows;
        flat in float cycled;
        uniform sampler2D page;
        uniform sampler2D palettes;
        #ifdef RICH
        uniform sampler2D masks;
        uniform vec4 maskArea;
        uniform vec3 maskShift;
        #endif
        out vec4 result;

        vec4 paletteColour(int column, int row)
        {
            return texelFetch(palettes, ivec2(column + (row & 7) * 64, row >> 3), 0);
        }

        void main()
        {
            vec4 colour = texelFetch(page, ivec2(at), 0);
            if (paletteRows.x < 65534)
            {
                int column = int(colour.r * 255.0 + 0.5);
                colour = paletteColour(column, paletteRows.x);
                #ifdef RICH
                if (cycled > 0.0)
                    colour = mix(colour, paletteColour(column, paletteRows.y), cycled);
                #endif
            }
            #ifdef RICH
            else if (paletteRows.x == 65534 && colour.a > 0.0)
                colour.rgb /= colour.a;
            if (maskArea.z > 0.0)
            {
                vec2 place = mod(gl_FragCoord.xy / maskShift.z + maskShift.xy, maskArea.zw);
                vec4 cover = texelFetch(masks, ivec2(maskArea.xy + place), 0);
                colour.rgb = mix(colour.rgb, cover.rgb, cover.a);
            }
            #endif
            colour = clamp(vec4(colour.rgb * kept + shift.rgb, colour.a * shift.a), 0.0, 1.0) * tinted;
            result = vec4(colour.rgb * colour.a, colour.a);
        }
        """;
}
