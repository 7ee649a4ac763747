namespace Emberway;

/// <summary>The far end of the requests: what answers them.</summary>
public interface IGateway
{
    /// <summary>What it answers is done already, and saved. None when it knows no such request.</summary>
    BaseServerResponse? Answer(BaseServerRequest request);
}
