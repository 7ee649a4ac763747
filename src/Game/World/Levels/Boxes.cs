/*
 * Merge scans the grid row by row, and at each marked cell that is still left, Take cuts out a box
 * and clears its cells, so that boxes never overlap.
 */
namespace Emberway;

/// <summary>Covers the marked cells of a grid with as few boxes as possible, to keep path finding and collision checks fast.</summary>
static class Boxes
{
    public static IEnumerable<Rect> Merge(bool[,] marked, float cell)
    {
        // Clearing happens on a copy, which leaves the caller's grid intact. As an iterator, this
        // runs only when the result is enumerated.
        var left = (bool[,])marked.Clone();
        for (var row = 0; row < left.GetLength(1); row++)
        {
            for (var column = 0; column < left.GetLength(0); column++)
            {
                if (left[column, row])
                    yield return Take(left, column, row, cell);
            }
        }
    }

    static Rect Take(bool[,] left, int column, int row, float cell)
    {
        var width = 1;
        while (column + width < left.GetLength(0) && left[column + width, row])
            width++;
        // The width is settled first, and a row is added only if it is marked across that width.
        // With columns 0-1 marked in row 0 and 0-2 in row 1, this gives a 2x2 box, then a single
        // cell.
        var height = 1;
        while (row + height < left.GetLength(1) && Enumerable.Range(column, width).All(x => left[x, row + height]))
            height++;
        for (var x = column; x < column + width; x++)
        {
            for (var y = row; y < row + height; y++)
                left[x, y] = false;
        }
        return new Rect(column * cell, row * cell, width * cell, height * cell);
    }
}
