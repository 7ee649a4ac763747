namespace Emberway;

/// <summary>The position to which a chest moves in a swap.</summary>
public readonly record struct ChestMoveData(int endRow, int endColumn, Vector3 worldEndPosotion);
