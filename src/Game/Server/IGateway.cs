namespace Emberway;

/// <summary>Answers the game's requests.</summary>
public interface IGateway
{
    /// <summary>Carries out a request, saves, and then returns the response; null when the request is unknown.</summary>
    BaseServerResponse? Answer(BaseServerRequest request);
}
