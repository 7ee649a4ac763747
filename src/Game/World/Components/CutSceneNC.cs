namespace Emberway;

/// <summary>Where a cut scene begins.</summary>
public sealed partial class CutSceneNC : NodeComponent;
