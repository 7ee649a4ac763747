/*
 * Keeps a search's outcome with its request, whose callback receives it.
 */
namespace Emberway;

public readonly record struct PathResult(Vector3[] path, bool success, PathRequest request);
