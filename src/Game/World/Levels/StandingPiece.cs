namespace Emberway;

/// <summary>A tree, a rock or a wall with its position in a section.</summary>
public readonly record struct StandingPiece(Sprite[] Frames, Sprite? Shadow, Vector2 Place, bool Flip);
