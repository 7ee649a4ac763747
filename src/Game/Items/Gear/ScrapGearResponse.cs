namespace Emberway;

public sealed class ScrapGearResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The kind and amount of scrap gained.</summary>
    public ItemInst? scrap;
}
