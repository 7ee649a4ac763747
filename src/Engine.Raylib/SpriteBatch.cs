using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;
using Vertex = Emberway.Engine.Raylib.SpriteShader.Vertex;

namespace Emberway.Engine.Raylib;

/// <summary>Turns a draw list into vertices, and draws them with as few draw calls as the pages and masks allow, in the list's order.</summary>
sealed unsafe class SpriteBatch : IDisposable
{
    /// <summary>The most quads that 16-bit indices can address.</summary>
    const int MostQuads = 16384;

    /// <summary>Writing to a buffer that the graphics card still reads from would block, so several are used in turn.</summary>
    const int BufferCount = 3;

    const int ShortRun = 64;

    readonly SpriteShader plainShader = new(false);
    readonly SpriteShader richShader = new(true);
    readonly TexturePages pages = new();
    readonly PaletteRows palettes = new();
    readonly QuadCutter cutter = new();
    readonly QuadCutter.Use addPiece;
    readonly uint indices;
    readonly (uint Array, uint Buffer)[] buffers = new (uint, uint)[BufferCount];
    readonly Vertex* vertices = (Vertex*)NativeMemory.Alloc(MostQuads * 4, (nuint)sizeof(Vertex));
    readonly List<Section> sections = [];
    int nextBuffer;
    int quads;
    Vertex look;
    bool rich;

    /// <summary>Quads since the last one that needed the rich shader.</summary>
    int plainRun;

    /// <summary>Consecutive quads that use the same textures and shader.</summary>
    record struct Section(uint Page, Texture? Mask, Vector2 MaskSpeed, bool Rich, int First);

    public SpriteBatch()
    {
        addPiece = AddPiece;
        var order = new ushort[MostQuads * 6];
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        for (var i = 0; i < order.Length; i++)
            order[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
        for (var i = 0; i < BufferCount; i++)
        {
            var array = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(array);
            buffers[i] = (array, Rlgl.LoadVertexBuffer(null, MostQuads * 4 * sizeof(Vertex), true));
            SpriteShader.DescribeVertex();
            if (indices == 0)
            {
                fixed (ushort* data = order)
                    indices = Rlgl.LoadVertexBufferElement(data, order.Length * sizeof(ushort), false);
            }
            Rlgl.EnableVertexBufferElement(indices);
            Rlgl.DisableVertexArray();
        }
    }

    /// <summary>The number of draw calls since the frame began.</summary>
    public int Draws { get; private set; }

    public void BeginFrame()
    {
        pages.Tidy();
        Draws = 0;
    }

    /// <summary>Draws to the currently bound target, whose size is given in device pixels.</summary>
    public void Draw(DrawList list, Rect view, int width, int height, bool flip)
    {
        var scale = new Vector2(width / view.Width, height / view.Height);
        // The view itself is rounded to whole pixels too, so that objects at rest never jitter against each other.
        var origin = new Vector2(MathF.Round(view.X * scale.X) / scale.X, MathF.Round(view.Y * scale.Y) / scale.Y);
        var picture = new Rect(0, 0, width, height);
        var clip = -1;
        Rect area = default,
            hole = default;

        foreach (ref readonly var quad in list.Quads)
        {
            if (quad.Clip != clip)
            {
                clip = quad.Clip;
                area = ToPixels(list.Clips[clip].Area, origin, scale).Intersect(picture);
                hole = ToPixels(list.Clips[clip].Hole, origin, scale);
            }
            if (quads > MostQuads - 16)
                Flush(width, height, flip);
            Add(quad, origin, scale, area, hole);
        }
        Flush(width, height, flip);
        SpriteShader.End();
    }

    void Add(in DrawList.Quad quad, Vector2 origin, Vector2 scale, Rect area, Rect hole)
    {
        var a = (quad.BottomLeft - origin) * scale;
        var b = (quad.TopLeft - origin) * scale;
        var c = (quad.TopRight - origin) * scale;
        var d = (quad.BottomRight - origin) * scale;
        var min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        if (min.X >= area.Right || max.X <= area.X || min.Y >= area.Top || max.Y <= area.Y)
            return;

        var page = Prepare(quad, out var left, out var top);
        // A few plain quads between two rich ones are cheaper to draw with the rich shader than in a batch of their own.
        plainRun = rich ? 0 : plainRun + 1;
        if (sections.Count > 0 && sections[^1].Rich && plainRun < ShortRun)
            rich = true;
        var section = new Section(page, quad.Look.Mask, quad.Look.MaskSpeed, rich, quads);
        if (sections.Count == 0 || sections[^1] with { First = quads } != section)
            sections.Add(section);

        var (right, bottom) = (left + quad.Source.Width, top + quad.Source.Height);
        if (IsUpright(a, b, c, d))
        {
            (a, b, c, d) = (Snap(a), Snap(b), Snap(c), Snap(d));
        }
        else
        {
            // Rotated edges fall between pixels; a slightly smaller part of the texture keeps neighbouring images out.
            const float hair = 1 / 32f;
            (left, right, top, bottom) = (left + hair, right - hair, top + hair, bottom - hair);
        }

        if (min.X >= area.X && max.X <= area.Right && min.Y >= area.Y && max.Y <= area.Top && (hole.Width <= 0 || !hole.Overlaps(Rect.FromMinMax(min, max))))
        {
            var at = vertices + quads++ * 4;
            Put(at, a, left, bottom);
            Put(at + 1, b, left, top);
            Put(at + 2, c, right, top);
            Put(at + 3, d, right, bottom);
            return;
        }
        ReadOnlySpan<QuadCutter.Corner> corners = [new(a, new(left, bottom)), new(b, new(left, top)), new(c, new(right, top)), new(d, new(right, bottom))];
        cutter.Cut(corners, area, hole, addPiece);
    }

    void AddPiece(ReadOnlySpan<QuadCutter.Corner> piece)
    {
        for (var i = 1; i < piece.Length - 1; i += 2)
        {
            var at = vertices + quads++ * 4;
            Put(at, piece[0]);
            Put(at + 1, piece[i]);
            Put(at + 2, piece[i + 1]);
            Put(at + 3, piece[Math.Min(i + 2, piece.Length - 1)]);
        }
    }

    void Put(Vertex* at, QuadCutter.Corner corner) => Put(at, corner.Place, corner.Texel.X, corner.Texel.Y);

    void Put(Vertex* at, Vector2 place, float u, float v)
    {
        *at = look;
        (at->X, at->Y, at->U, at->V) = (place.X, place.Y, u, v);
    }

    /// <summary>Fills in the values that all corners of the quad share; returns its page and its position there.</summary>
    uint Prepare(in DrawList.Quad quad, out float left, out float top)
    {
        ref readonly var worn = ref quad.Look;
        look.Tint = quad.Tint.Pack();
        look.Target = worn.TargetAmount > 0 ? worn.Target.WithAlpha(worn.TargetAmount).Pack() : 0;
        var added = worn.Added.ToVector() + worn.Highlight.ToVector() * worn.HighlightAmount;
        (look.AddedR, look.AddedG, look.AddedB, look.AddedA) = (Steps(added.X), Steps(added.Y), Steps(added.Z), Steps(added.W));
        (look.Row, look.CycleRow, look.CycleAmount) = (Vertex.PlainColours, 0, 0);
        (left, top) = (quad.Source.X, quad.Source.Y);
        rich = worn.Mask is not null;
        if (quad.Texture.Handle is RenderTarget target)
        {
            rich = true;
            look.Row = Vertex.PremultipliedColours;
            return target.Texture;
        }
        if (quad.Texture.Indexed)
        {
            look.Row = palettes.Find(worn.Palette, worn.Row);
            if (worn.Cycle is not null && worn.CycleAmount >= 1)
                look.Row = palettes.Find(worn.Cycle, worn.CycleRow);
            else if (worn.Cycle is not null && worn.CycleAmount > 0)
                (look.CycleRow, look.CycleAmount, rich) = (palettes.Find(worn.Cycle, worn.CycleRow), (ushort)(worn.CycleAmount * 65535), true);
        }
        var place = pages.Find(quad.Texture);
        left += place.X;
        top += place.Y;
        return place.Page.Id;
    }

    static short Steps(float colour) => (short)(Math.Clamp(colour, -4, 4) * Vertex.AddedUnit);

    static bool IsUpright(Vector2 a, Vector2 b, Vector2 c, Vector2 d) =>
        Near(a.X, b.X) && Near(c.X, d.X) && Near(b.Y, c.Y) && Near(d.Y, a.Y) || Near(a.Y, b.Y) && Near(c.Y, d.Y) && Near(b.X, c.X) && Near(d.X, a.X);

    static bool Near(float a, float b) => MathF.Abs(a - b) < 0.02f;

    /// <summary>
    /// Many positions lie half way between two pixels, with small rounding errors far up the road; they must always be rounded in the same direction.
    /// </summary>
    static Vector2 Snap(Vector2 place) => new(MathF.Floor(place.X + 0.56f), MathF.Floor(place.Y + 0.56f));

    static Rect ToPixels(Rect area, Vector2 origin, Vector2 scale) => Rect.FromMinMax(Snap((area.Min - origin) * scale), Snap((area.Max - origin) * scale));

    void Flush(int width, int height, bool flip)
    {
        if (quads == 0)
            return;
        var (array, buffer) = buffers[nextBuffer];
        nextBuffer = (nextBuffer + 1) % BufferCount;
        Rlgl.EnableVertexArray(array);
        Rlgl.UpdateVertexBuffer(buffer, vertices, quads * 4 * sizeof(Vertex), 0);
        for (var i = 0; i < sections.Count; i++)
        {
            var section = sections[i];
            var end = i + 1 < sections.Count ? sections[i + 1].First : quads;
            var shader = section.Rich ? richShader : plainShader;
            shader.Begin(width, height, flip);
            SpriteShader.UseTextures(section.Page, palettes.Texture, section.Rich ? PlaceMask(section, width) : section.Page);
            Rlgl.DrawVertexArrayElements(section.First * 6, (end - section.First) * 6, null);
            Draws++;
        }
        Rlgl.DisableVertexArray();
        sections.Clear();
        quads = 0;
    }

    uint PlaceMask(in Section section, int width)
    {
        if (section.Mask is not { } mask)
        {
            richShader.PlaceMask(default, Vector3.One);
            return section.Page;
        }
        var place = pages.Find(mask);
        var scrolled = section.MaskSpeed * new Vector2(mask.Width, mask.Height) * (float)(Clock.Time % 3600);
        richShader.PlaceMask(new Rect(place.X, place.Y, mask.Width, mask.Height), new Vector3(scrolled, (float)width / Screen.ArtWidth));
        return place.Page.Id;
    }

    public void Dispose()
    {
        foreach (var (array, buffer) in buffers)
        {
            Rlgl.UnloadVertexArray(array);
            Rlgl.UnloadVertexBuffer(buffer);
        }
        Rlgl.UnloadVertexBuffer(indices);
        NativeMemory.Free(vertices);
        pages.Dispose();
        palettes.Dispose();
        plainShader.Dispose();
        richShader.Dispose();
    }
}
