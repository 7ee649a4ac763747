namespace Emberway.Engine;

/// <summary>The card and its driver, in their own words.</summary>
public sealed record GraphicsCard
{
    public const string Unknown = "unknown";

    public string Name { get; init; } = Unknown;
    public string Vendor { get; init; } = Unknown;
    public string Version { get; init; } = Unknown;
    public string ShaderLevel { get; init; } = Unknown;
    public int MaxTextureSize { get; init; }
}
