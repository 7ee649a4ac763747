namespace Emberway.Forge;

/// <summary>A drawn figure and how near each of its pixels is to the viewer; nothing is infinitely far.</summary>
public sealed record Shot(Picture Picture, float[] Near);
