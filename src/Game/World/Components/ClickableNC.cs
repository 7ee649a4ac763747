namespace Emberway;

/// <summary>Someone or something that answers a tap.</summary>
public sealed class ClickableNC : NodeComponent;
