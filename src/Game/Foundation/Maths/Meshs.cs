namespace Emberway.Utils;

/// <param name="Triangles">Three vertex indices for each triangle.</param>
public sealed record Mesh(string Name, Vector3[] Vertices, Vector2[] UV, int[] Triangles)
{
    /// <summary>One normal per vertex: the mean of the adjacent faces.</summary>
    public Vector3[] Normals { get; private set; } = [];

    public void RecalculateNormals()
    {
        Normals = new Vector3[Vertices.Length];
        foreach (var corners in Triangles.Chunk(3))
        {
            var (a, b, c) = (Vertices[corners[0]], Vertices[corners[1]], Vertices[corners[2]]);
            foreach (var corner in corners)
                Normals[corner] += Vector3.Cross(b - a, c - a);
        }
        for (var i = 0; i < Normals.Length; i++)
            Normals[i] = Normals[i] == Vector3.Zero ? Vector3.Zero : Vector3.Normalize(Normals[i]);
    }
}

public static class Meshs
{
    /// <summary>A quad around the origin; width and height are the distances from there to its edges.</summary>
    public static Mesh CreateQuad(float width, float height)
    {
        var quad = new Mesh(
            "Quad",
            [new(-width, -height, 0), new(width, height, 0), new(width, -height, 0), new(-width, height, 0)],
            [Vector2.Zero, Vector2.One, Vector2.UnitX, Vector2.UnitY],
            [0, 1, 2, 1, 0, 3]
        );
        quad.RecalculateNormals();
        return quad;
    }
}
