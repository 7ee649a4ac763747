namespace Emberway;

/// <summary>A step of the tutorial.</summary>
public sealed partial class TutorialActionNC : NodeComponent;
