using Raylib_cs;

namespace Emberway.Engine.Raylib;

/// <summary>All palettes in one texture, in eight blocks of 64 columns side by side. Row 0 is used for sprites without a palette.</summary>
sealed unsafe class PaletteRows : IDisposable
{
    const int Columns = 64;
    const int Blocks = 8;
    const int Height = 2048;

    int used;

    sealed record Rows(PaletteRows Owner, int First);

    public PaletteRows()
    {
        Texture = Rlgl.LoadTexture(null, Columns * Blocks, Height, PixelFormat.UncompressedR8G8B8A8, 1);
        var greys = new Pixels(Columns, 1);
        for (var i = 1; i < Columns; i++)
        {
            greys.Data.AsSpan(i * 4, 4).Fill((byte)(i * 4));
            greys.Data[i * 4 + 3] = 255;
        }
        Write(greys, 0);
    }

    public uint Texture { get; }

    /// <summary>A row beyond the last one returns the last row.</summary>
    public ushort Find(Palette? palette, int row)
    {
        if (palette is null)
            return 0;
        if (palette.Handle is not Rows rows || rows.Owner != this)
            palette.Handle = rows = Add(palette);
        return (ushort)(rows.First + Math.Clamp(row, 0, palette.Rows - 1));
    }

    Rows Add(Palette palette)
    {
        if (palette.Texture.Width != Columns)
            throw new ContentException(palette.Name, 0, $"a palette is {Columns} pixels wide, not {palette.Texture.Width}");
        if (used + palette.Rows > Blocks * Height)
            throw new InvalidOperationException("There are too many palettes");
        var pixels = palette.Texture.Pixels;
        for (var row = 0; row < palette.Rows; row++)
            Write(pixels, row);
        palette.Texture.DropPixels();
        return new Rows(this, used - palette.Rows);
    }

    void Write(Pixels pixels, int row)
    {
        fixed (byte* data = &pixels.Data[row * Columns * 4])
            Rlgl.UpdateTexture(Texture, used % Blocks * Columns, used / Blocks, Columns, 1, PixelFormat.UncompressedR8G8B8A8, data);
        used++;
    }

    public void Dispose() => Rlgl.UnloadTexture(Texture);
}
