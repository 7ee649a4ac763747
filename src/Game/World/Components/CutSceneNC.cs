namespace Emberway;

/// <summary>Where a cut scene begins.</summary>
public sealed class CutSceneNC : NodeComponent;
