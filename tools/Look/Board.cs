using System.Numerics;
using Emberway.Engine;

namespace Emberway.Look;

/// <summary>A flat sheet of cells, each for one sprite with a line of text below it. Positions count in art pixels from the top left.</summary>
sealed class Board
{
    const int TextHeight = 12;

    /// <summary>The height in pixels that every graphics card can draw.</summary>
    const int MaxHeight = 16384;

    public static readonly Color Ground = Color.FromBytes(74, 92, 70);

    readonly int columns;
    readonly int cellWidth;
    readonly int cellHeight;
    readonly int height;
    readonly Vector2 pivot;
    int used;

    /// <summary>Makes the cells as large as the visible parts of the sprites, without their empty borders.</summary>
    public Board(int count, IReadOnlyCollection<Sprite> sprites, int mostColumns = 12)
        : this(count, Before(sprites) + After(sprites), mostColumns) => pivot = Before(sprites);

    static Vector2 Before(IEnumerable<Sprite> sprites) => sprites.Aggregate(Vector2.Zero, (most, sprite) => Vector2.Max(most, sprite.Pivot - sprite.Trim));

    static Vector2 After(IEnumerable<Sprite> sprites) =>
        sprites.Aggregate(Vector2.Zero, (most, sprite) => Vector2.Max(most, sprite.Trim + sprite.Source.Size - sprite.Pivot));

    /// <param name="cell">The space for one sprite in art pixels.</param>
    public Board(int count, Vector2 cell, int mostColumns = 12)
    {
        // Names need room even beside small sprites.
        cellWidth = Math.Max((int)cell.X, 60 / Studio.Scale) + 2;
        cellHeight = (int)cell.Y + 2 + (TextHeight + Studio.Scale - 1) / Studio.Scale;
        columns = Math.Clamp(count, 1, Math.Max(1, Math.Min(mostColumns, 1600 / (cellWidth * Studio.Scale))));
        var rows = (count + columns - 1) / columns;
        var width = columns * cellWidth;
        height = Math.Max(rows, 1) * cellHeight;
        if (height * Studio.Scale > MaxHeight)
            throw new LookException(
                $"{count} sprites are too many for one picture: it would be {height * Studio.Scale} pixels high. Add a part of their names."
            );
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Target = new RenderTexture("Board", width * Studio.Scale, height * Studio.Scale);
        camera.HalfHeight = height / 2f / Sprite.PixelsPerUnit;
        camera.Transform.Position = new Vector3(width / 2f, height / 2f, 0) / Sprite.PixelsPerUnit;
        camera.Background = Ground;
    }

    /// <summary>Puts the sprite into the next cell.</summary>
    public SpriteRenderer Add(Sprite? sprite, string text)
    {
        var (x, y) = (used % columns * cellWidth, used / columns * cellHeight);
        used++;
        var letters = cellWidth * Studio.Scale / 6;
        Captions.Add(text.Length > letters ? text[^letters..] : text, x * Studio.Scale + 2, (y + cellHeight) * Studio.Scale - TextHeight);
        return Show(sprite, new Vector3(x + 1 + pivot.X, height - y - 1 - pivot.Y, 0) / Sprite.PixelsPerUnit);
    }

    public static SpriteRenderer Show(Sprite? sprite, Vector3 place)
    {
        var shown = new SceneObject("Sprite").Add<SpriteRenderer>();
        shown.Sprite = sprite;
        shown.Transform.Position = place;
        return shown;
    }
}
