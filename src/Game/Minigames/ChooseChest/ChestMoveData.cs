namespace Emberway;

/// <summary>The place that a chest takes over from another one.</summary>
public readonly record struct ChestMoveData(int endRow, int endColumn, Vector3 worldEndPosotion);
