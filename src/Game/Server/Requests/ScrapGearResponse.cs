namespace Emberway;

public sealed class ScrapGearResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The kind of scrap, and how much came of the piece.</summary>
    public ItemInst? scrap;
}
