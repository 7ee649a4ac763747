namespace Emberway.Forge;

/// <summary>A named row of pictures on a contact sheet, standing on their pivots.</summary>
public sealed record Strip(string Name, IReadOnlyList<Picture> Pictures);
