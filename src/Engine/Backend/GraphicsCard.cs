namespace Emberway.Engine;

/// <summary>The graphics card and its driver, as they describe themselves.</summary>
public sealed record GraphicsCard
{
    public const string Unknown = "unknown";

    public string Name { get; init; } = Unknown;
    public string Vendor { get; init; } = Unknown;
    public string Version { get; init; } = Unknown;
    public string ShaderLevel { get; init; } = Unknown;
    public int MaxTextureSize { get; init; }
}
